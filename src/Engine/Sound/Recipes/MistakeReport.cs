namespace Brakkel.Engine;

/// Where a reader of text names a mistake, with file and place; it may run on any thread.
delegate void MistakeReport(string file, string member, string text);
