/*
 * Holds the parts of the game together, so that each can reach the others through this hub. Code
 * without a node at hand, such as static methods, finds it through Instance, which OnCreated
 * fills.
 */
namespace Kavora.Games.G013;

public sealed partial class G013_GameManager(Node node) : TextReelHub(node)
{
    /// <summary>How long each jackpot is celebrated, the smallest first.</summary>
    private static readonly float[] JackpotSeconds = [2, 2.5f, 2.7f, 3.7f];

    [Scene] public G013_GameData gameData = null!;
    [Scene] public G013_Network gameNetwork = null!;
    [Scene] public G013_SlotMainGame slotMainGame = null!;
    [Scene] public G013_BubbleManager bubbleManager = null!;
    [Scene] public G013_PickBubbleGame pickBubbleGame = null!;
    [Scene] public G013_PickBubbleGameManager pickBubbleGameManager = null!;
    [Scene] public G013_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G013_CollectBar collectBar = null!;
    [Scene] public G013_SoundSystem soundSystem = null!;
    [Scene] public SceneCover pickBubbleGameTrans = null!;

    public static G013_GameManager Instance => SceneSingleton<G013_GameManager>.Instance;

    public override MachineSounds Sounds => soundSystem;

    /// <summary>Calls a jackpot out and tells how long that takes.</summary>
    public float CallJackpot(int jackpot)
    {
        // The index runs from 0 to 3, as there are four durations; jackpot 1 returns 2.5 seconds.
        // The call does not wait, so the caller has to.
        soundSystemCommon_Slot.Play(JackpotNames.VoiceOf(jackpot));
        return JackpotSeconds[jackpot];
    }

    protected override void OnCreated() => SceneSingleton<G013_GameManager>.Enter(this);
}
