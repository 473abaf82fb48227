using System.Globalization;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>Boards of the free games and the respin.</summary>
public sealed partial class G005_PanelManager : FeaturePanels
{
    private const float SuperRollingTime = 3;

    /// <summary>The boards of the free and super free game, in the order of their clips.</summary>
    private enum Board
    {
        FreeStart = 0,
        FreeExtra = 1,
        FreeCollect = 2,
        SuperStart = 3,
        SuperCollect = 4,
        SuperNothing = 5,
    }

    [Scene] public Node goFreeStart = null!;
    [Scene] public Label txtFreeStartRounds = null!;
    [Scene] public Button btnFreeStart = null!;
    [Scene] public Node goFreeExtra = null!;
    [Scene] public Label txtFreeExtraRounds = null!;
    [Scene] public Node goFreeCollect = null!;
    [Scene] public NumberAnimation_UGUI naniFreeWin = null!;
    [Scene] public Button btnFreeCollect = null!;
    [Scene] public Node goSFG_Start = null!;
    [Scene] public Label txtSFG_StartRounds = null!;

    /// <summary>The least and the most that the wild can multiply by.</summary>
    [Scene] public Label txtMinOdds = null!;
    [Scene] public Label txtMaxOdds = null!;
    [Scene] public Button btnSFG_Start = null!;
    [Scene] public Node goSFG_Collect = null!;
    [Scene] public NumberAnimation_UGUI naniSFG_Win = null!;
    [Scene] public Button btnSFG_Collect = null!;

    /// <summary>Comforts a player who has won nothing.</summary>
    [Scene] public Node goSFG_BetterNext = null!;
    [Scene] public Button btnSFG_BetterNext_Ok = null!;

    /// <summary>The whole win stands for a moment after an early press.</summary>
    [Scene] public EasingTimer etWait = null!;

    public G005_GameManager g005gm;

    protected override G005_GameManager Hub => g005gm;

    public EasingScale esFgSfgPanelRoot => _games.Scale;

    public AnimatorCtrl anicFgSfgPanelRoot => _games.Control;

    public List<Clip> listFgSfgClip => _games.Clips;

    public Node rtFgSfgPanelRoot => _games.Root;

    public EasingScale esVoltarisPanelRoot => _respin.Scale;

    public AnimatorCtrl anicVoltarisPanelRoot => _respin.Control;

    public Node rtVoltarisPanelRoot => _respin.Root;

    public void ShowFreeStart()
    {
        txtFreeStartRounds.Text = g005gm.Rounds.MaxRound.ToString(CultureInfo.InvariantCulture);
        Offer(Board.FreeStart, Sound.G005_LSE_FreeGamesIntro, btnFreeStart);
    }

    public void FreeStartClicked() => TakeStart(btnFreeStart);

    /// <summary>Needs no press; the free game closes it.</summary>
    public void ShowFreeExtra()
    {
        txtFreeExtraRounds.Text = g005gm.Rounds.ExtraRound.ToString(CultureInfo.InvariantCulture);
        Open(_games, (int)Board.FreeExtra);
    }

    public void HideFreeExtra() => Close(_games);

    public void ShowFreeCollect() => OfferWin(Board.FreeCollect, btnFreeCollect, naniFreeWin, g005gm.gameData.decTotalWinNum, fWinRollingTime);

    public void FreeCollectClicked() => TakeWin(btnFreeCollect, naniFreeWin);

    public void FreeCollectHide() => Close(_games);

    public void ShowSFG_Start()
    {
        txtSFG_StartRounds.Text = g005gm.Rounds.MaxRound.ToString(CultureInfo.InvariantCulture);
        (txtMinOdds.Text, txtMaxOdds.Text) = g005gm.gameData.MapStep switch
        {
            2 => ("2X", "5X"),
            7 => ("2X", "10X"),
            13 => ("3X", "25X"),
            20 => ("5X", "100X"),
            _ => (txtMinOdds.Text, txtMaxOdds.Text),
        };
        Offer(Board.SuperStart, Sound.G005_LSE_FreeGamesIntro, btnSFG_Start);
    }

    public void SFG_StartClicked() => TakeStart(btnSFG_Start);

    public void ShowSFG_Collect(decimal decWin) => OfferWin(Board.SuperCollect, btnSFG_Collect, naniSFG_Win, decWin, SuperRollingTime);

    public void SFG_CollectClicked() => TakeWin(btnSFG_Collect, naniSFG_Win);

    public void ShowSFG_BetterNext() => Offer(Board.SuperNothing, Sound.G005_LSE_FreeGamesResult, btnSFG_BetterNext_Ok);

    public void SFG_OkClicked() => btnSFG_BetterNext_Ok.Interactable = false;

    public void SFG_CollectHide() => Close(_games);

    public void ShowVoltarisPanel()
    {
        g005gm.soundSystem.Play(Sound.G005_LSE_FeatureIntro);
        Open(_respin, 0);
    }

    public void HideVoltarisPanel() => Close(_respin);

    protected override void OnFirstFrame() => Enabled = false;

    private void Offer(Board board, Sound sound, Button button)
    {
        g005gm.soundSystem.Play(sound);
        button.Interactable = true;
        Open(_games, (int)board);
    }

    private void OfferWin(Board board, Button collect, NumberAnimation_UGUI number, decimal win, float seconds)
    {
        number.SetNumber(0, win, seconds, true, EndRolling, false);
        g005gm.soundSystem.Play(Sound.G005_SE_FreeGamesResultWinnings);
        Offer(board, Sound.G005_LSE_FreeGamesResult, collect);
    }

    private void TakeStart(Button start)
    {
        PressSound();
        start.Interactable = false;
        Close(_games);
    }

    /// <summary>The panel stays until the server has answered.</summary>
    private void TakeWin(Button collect, NumberAnimation_UGUI number)
    {
        PressSound();
        collect.Interactable = false;
        if (number.Enabled)
        {
            EndRolling();
            JumpToEnd(number);
            etWait.SetInformationWithCallback(.2f, true, false, null);
        }
    }

    private void EndRolling()
    {
        g005gm.soundSystem.Stop(Sound.G005_SE_FreeGamesResultWinnings);
        g005gm.soundSystem.Play(Sound.G005_SE_FreeGamesResultWinningsStop);
    }

    private void Open(PanelGroup group, int board)
    {
        DarkIn();
        group.Open(board);
    }

    private void Close(PanelGroup group)
    {
        g005gm.soundSystem.Play(Sound.G005_SE_TipClose);
        group.Close();
        DarkOut();
    }
}
