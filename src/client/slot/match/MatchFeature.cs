using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>A feature of a machine with a jackpot match, and the steps that all of them take.</summary>
public abstract class MatchFeature(Node node, MatchMainGame game) : Component(node)
{
    protected MatchMainGame Game { get; } = game;

    protected FreeHub Hub => (FreeHub)Game.slotGameManager;

    protected RoundData Data => Hub.Data;

    protected MatchNetwork Link => (MatchNetwork)Hub.gameNetworkBase;

    protected Wait Reply => Wait.Until(() => Link.bReceiveSpinResponse);

    protected Wait Collect()
    {
        Link.SendCollectRequest();
        return Wait.Until(() => Link.bReceiveCollectResponse);
    }

    protected void Play(SlotCommonAudioSource sound) => Hub.soundSystemCommon_Slot.Play(sound);
}
