namespace Modules.Orvel.Storage;

/// <summary>The files of a data source: "N.dat", its backup "N_bak.dat" and, while the data is being written, "N_tmp.dat".</summary>
public enum DataSourceFileKind { Actual, Backup, Temp }
