namespace Modules.Privacy;

public enum PrivacyPluginResponse { None, AppInitializationAvailable }
