namespace Modules.Orvel.Io.Base64;

public enum Base64StreamMode { Encode, Decode }
