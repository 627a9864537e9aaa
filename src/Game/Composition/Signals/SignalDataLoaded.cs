using Brakkel.Meta;

namespace Brakkel.Composition;

public readonly record struct SignalDataLoaded(LoadedData loadedData);
