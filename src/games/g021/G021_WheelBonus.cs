/*
 * Fits the general wheel of RoadWheel to this game: the overrides hand it the prizes, the winning
 * place, the boards and the sounds, read from the hub on each call. WaitShowSpecialStartCB and
 * ShowCollectRecover are the two ways in, and both raise bInWheelGame. End lowers it again and
 * gives control back to the game.
 */
using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>The wheel of a stone on the map.</summary>
public sealed class G021_WheelBonus : RoadWheel
{
    private readonly G021_GameManager _hub;

    public G021_WheelBonus(Node node, SlotStage stage, G021_GameManager hub)
        : base(node, stage, hub, hub.mapManager) => (_hub, SpinsItselfAfter, ResultStays) = (hub, 5, 3);

    protected override int WinLocate => _hub.gameData.extraInfo.MapWheelInfo.WinLocate;

    protected override IReadOnlyList<string> Prizes => _hub.gameData.extraInfo.MapWheelInfo.BonusCoins;

    protected override float MapStays => .5f;

    protected override AskingBoard StartBoard => _hub.panelManager.WheelGameStart;

    protected override AskingBoard CollectBoard => _hub.panelManager.WheelGameCollect;

    protected override AudioSourceCtrl Music => _hub.soundSystem.Entry(G021_SoundSystem.Music.G021_BGM_WheelBonus);

    protected override AudioSourceCtrl TurnSound => _hub.soundSystem.Entry(Sound.G021_LSE_WheelBonusSpin);

    protected override AudioSourceCtrl RestSound => _hub.soundSystem.Entry(Sound.G021_SE_WheelBonusStop);

    public override void WaitShowSpecialStartCB()
    {
        // Raised before the base method runs, so whatever that starts already finds the flag set.
        _hub.bInWheelGame = true;
        base.WaitShowSpecialStartCB();
    }

    public override void ShowCollectRecover()
    {
        _hub.bInWheelGame = true;
        base.ShowCollectRecover();
    }

    /// <summary>The wheel goes behind the board, which follows it.</summary>
    protected override IEnumerator<Wait> End()
    {
        _hub.gameNetwork.SendCollectRequest();
        // The wheel stays until the collect request has been answered; only then do it and the
        // board leave.
        yield return _hub.gameNetwork.CollectReply();
        yield return Wait.For(GoOut());
        yield return CollectBoard.Close();
        // The flag and the wheel are off before TakeBack, so the game does not resume with the
        // wheel still marked as running.
        _hub.bInWheelGame = Enabled = false;
        Game.TakeBack(Exit.ShowTotal);
    }

    protected override void SoundSpin() => _hub.soundSystem.Play(Sound.G021_SE_WheelBonusPress);
}
