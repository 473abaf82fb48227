/*
 * Fits the shared course of free games to this machine: its own start board, its music, and a sign
 * with the value of a cat in place of the coin meter. The base class receives the three boards of
 * G016_PanelManager in the constructor, so the panels must exist before this object. EnterStage
 * and LeaveStage switch sign and meter together through ShowStage.
 */
namespace Kavora.Games.G016;

/// <summary>The free games in which cats break open.</summary>
public sealed class G016_SlotFreeGame : FreeGame
{
    private readonly G016_GameManager _hub;

    /// <summary>What each cat pays stands where the meter is otherwise.</summary>
    private readonly Node _goFreeShowEachNekoWin;
    private readonly Label _txtFreeShowEachNekoWinNum;

    /// <param name="signs">Lies below the bars.</param>
    public G016_SlotFreeGame(SlotStage stage, Node signs, G016_GameManager hub)
        : base(new Node(stage.Screen, "free-game"), hub.panelManager.FreeStart, hub.panelManager.ExtraFree, hub.panelManager.FreeCollect)
    {
        _hub = hub;
        _goFreeShowEachNekoWin = signs.Box("each-cat", 0, 0, 1, 1).Stands(new Place(440, 108, 400, 46), new Place(170, 510, 400, 46));
        _txtFreeShowEachNekoWinNum = G016_PanelManager.EachCatSign(_goFreeShowEachNekoWin, stage.Theme);
        _goFreeShowEachNekoWin.Active = false;
    }

    public override AudioSourceCtrl Music => _hub.soundSys.Entry(G016_SoundSystem.Music.G016_BGM_FreeGames);

    /// <summary>The music of the base game plays on unheard.</summary>
    public override bool StopsMusic => false;

    /// <summary>
    /// Shared with the start board, so that the value looks the same there and on the sign.
    /// </summary>
    public static string ValueText(decimal coins) => GameTool.SignCoins(coins);

    /// <summary>
    /// EachCatCoins goes in with the multiplier included; the panel divides it out to show the
    /// value before the lantern lands.
    /// </summary>
    protected override IEnumerator<Wait> ShowFreeStart() =>
        _hub.panelManager.ShowFreeStart(FreeCount.MaxRound, _hub.gameData.EachCatCoins, G016_SlotMainGame.Instance.GetFastJP_Multiple());

    protected override void EnterStage()
    {
        base.EnterStage();
        ShowStage(isFree: true);
        // Written at each entry, since the value belongs to the free games just won.
        _txtFreeShowEachNekoWinNum.Text = ValueText(_hub.gameData.EachCatCoins);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        ShowStage(isFree: false);
    }

    private void ShowStage(bool isFree)
    {
        _goFreeShowEachNekoWin.Active = isFree;
        _hub.coinCollectBar.Node.Visible = !isFree;
    }
}
