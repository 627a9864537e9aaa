namespace Brakkel.Engine;

/// <summary>Reports a mistake in a content file. It is called on the thread that reads or checks the file.</summary>
delegate void MistakeReport(string file, string member, string text);
