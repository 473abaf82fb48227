using System.Globalization;
using Sound = Kavora.Games.G009.G009_SoundSystem.Sound;

namespace Kavora.Games.G009;

/// <summary>The free games; their first board tells how many wilds were added to the reels.</summary>
public sealed class G009_SlotFreeGame : FreeGame
{
    private const float EXTRA_FREE_SHOWING_TIME = 4;

    private readonly Label _wilds;

    public G009_SlotFreeGame(Node node, FeatureBoards boards, SlotTheme theme)
        : base(node, boards, "lion-left")
    {
        StartBoard.Board.Number.MoveTo(310, 240);
        StartBoard.Board.Caption.MoveTo(330, 360).FitWidth = 230;
        StartBoard.Board.Node.Picture(theme.Own("fortune-god"), 506, 128, 170);
        _wilds = StartBoard.Board.Node.Text("", 590, 300, new TextLook(70, Face.Gold, 12));
        StartBoard.Board.Node.Text("", 590, 360, Looks.Name with { Size = 34, Edge = -1 }, fit: 230).Says("g009_extra_wilds");
        StartBoard.Answered += () => Hub.specialGame.Close();
    }

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G009_SoundSystem.Music.G009_BGM_FreeGames);

    protected override G009_GameManager Hub => (G009_GameManager)base.Hub;

    protected override FreeStyles Styles
    {
        get
        {
            var usual = FreeStyles.Of("lion-left", Hub.soundSystem.Entry(Sound.G009_LSE_FreeGamesIntro), Hub.soundSystem.Entry(Sound.G009_LSE_FreeGamesResult));
            return usual.MoreStands(EXTRA_FREE_SHOWING_TIME) with { Total = usual.Total with { LockedFor = 2 } };
        }
    }

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        _wilds.Text = "+" + Hub.gameData.extraInfo.FgExtraInfo.ExtraWild.ToString(CultureInfo.InvariantCulture);
        return base.ShowFreeStart();
    }

    protected override Wait Cover() => Hub.mainUICtrl.FGTrans.Show();

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.mainUICtrl.SwitchBG(G009_UICtrl.GameType.FREE_GAME);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.mainUICtrl.SwitchBG(G009_UICtrl.GameType.BASE_GAME);
    }
}
