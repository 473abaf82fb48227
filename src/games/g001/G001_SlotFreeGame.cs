namespace Kavora.Games.G001;

/// <summary>The free games in which pigs break open.</summary>
public sealed class G001_SlotFreeGame : FreeGame
{
    /// <summary>What each pig pays stands where the meter is otherwise.</summary>
    [Scene] public Node goFreeShowEachPigWin;
    [Scene] public Label txtFreeShowEachPigWinNum;

    private readonly G001_GameManager _hub;

    /// <param name="signs">Lies below the bars.</param>
    public G001_SlotFreeGame(Node node, Node signs, SlotTheme theme, G001_GameManager hub)
        : base(node, hub.panelManager.FreeStart, hub.panelManager.FreeExtra, hub.panelManager.FreeCollect)
    {
        _hub = hub;
        (goFreeShowEachPigWin, txtFreeShowEachPigWinNum) = EachPigSign(signs, theme, G001_SlotMainGame.Rows);
        goFreeShowEachPigWin.Active = false;
    }

    /// <summary>Super free games are a feature of their own.</summary>
    public override bool IsSuper => false;

    public override AudioSourceCtrl Music => _hub.soundSys.Entry(G001_SoundSystem.Music.BGM_Pelloran_FreeGames);

    /// <summary>The music of the base game plays on unheard.</summary>
    public override bool StopsMusic => false;

    /// <summary>The saved screen is put on again, now with whole pigs.</summary>
    public override void ReturnToStage()
    {
        base.ReturnToStage();
        _hub.reelMgr.SetFaces(_hub.gameData.FreeScreen);
    }

    /// <summary>The sign over the reels that tells what each pig pays.</summary>
    internal static (Node Sign, Label Coins) EachPigSign(Node on, SlotTheme theme, int rows)
    {
        var sign = on.Box("each-pig", 0, 0, 1, 1).Stands(new Place(440, 110, 400, 46), new Place(154, StageKit.UprightTop(rows) - 46, 400, 46));
        var field = BarKit.Field(sign, 0, 0, 400, 46);
        field.Text("", 204, 23, new TextLook(22, Edge: 4), Align.Right, 164).Says("g001_each_pig");
        var coins = field.Text("", 216, 23, new TextLook(30, Face.Gold, 5), Align.Left, 170);
        sign.Picture(theme.Own("pig"), -44, -16, 74);
        return (sign, coins);
    }

    protected override IEnumerator<Wait> ShowFreeStart() => _hub.panelManager.ShowFreeStart();

    protected override void EnterStage()
    {
        base.EnterStage();
        ShowStage(isFree: true);
        txtFreeShowEachPigWinNum.Text = _hub.gameData.EachPigText;
    }

    protected override void LeaveStage()
    {
        ShowStage(isFree: false);
        base.LeaveStage();
    }

    private void ShowStage(bool isFree)
    {
        var store = _hub.spriteStore;
        _hub.ShowPigsAs(isFree ? store.spPiggy : store.spPiggyCoin);
        _hub.coinCollectBar.Node.Active = !isFree;
        goFreeShowEachPigWin.Active = isFree;
    }
}
