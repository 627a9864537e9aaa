namespace Modules.Orvel.Storage;

/// "N.dat", "N_bak.dat" and, while it is being written, "N_tmp.dat".
public enum DataSourceFileKind { Actual, Backup, Temp }
