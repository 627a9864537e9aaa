using System.Numerics;

namespace Modules.Sound;

public interface ISourceWrapperFactory
{
    IAudioSourceWrapper CreateWrapperFromConfig(
        ISoundConfig soundConfig, Vector3 position, Action<IAudioSourceWrapper>? onCompleteInitialization, Action<IAudioSourceWrapper>? finishPlayCallback);
}
