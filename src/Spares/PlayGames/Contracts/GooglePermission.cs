namespace Modules.Gpgs;

public enum GooglePermission { Profile, DriveAppFolder, GamesLite }
