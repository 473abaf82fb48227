using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>What stands round a tournament: the orb that dragons come from, the calls to hurry and of a miss, and the question on the way home.</summary>
public sealed partial class G036_PanelManager
{
    /// <summary>The lowest bet that opens the orb, counted from 0.</summary>
    public const int BallFromBet = 2;

    private readonly Image _aniWildBall;
    private readonly Node _aniWildBallLock;
    private readonly Node _wildUnLockEffect;
    private readonly Node _orb;
    private bool _isInNest;
    private OneShot _hurryUpAniCtrl = null!;
    private OneShot _missAniCtrl = null!;
    private Label _spinsMissed = null!;
    private Label _toFinal = null!;
    private Node _goBackPanel = null!;
    private StepTask? _hurry;

    /// <summary>The orb out of which dragons come.</summary>
    public Node WildBall => _aniWildBall.Node;

    private Node go_rankTimer => Hub.topMessageBarManager.go_rankTimer;

    /// <summary>Dresses the screen for the choice of a bet.</summary>
    public void BetEnterSetUI()
    {
        Hub.barBottomGame.m_goBetPanel.Active = false;
        Hub.RankManager.SetShown(false);
        Hub.RankManager.ClearAllRankObject();
        Hub.topMessageBarManager.HideTopMessage();
        CloseHurryUpPanel();
        SetWildBall(false);
    }

    /// <summary>Dresses the screen for play.</summary>
    public void BetExitSetUI()
    {
        Hub.barBottomGame.m_goBetPanel.Active = true;
        Hub.RankManager.SetShown(true);
        Hub.soundSystem.Play(Sound.G036_G011_SE_DenmoorBonusLightPoint);
        Hub.topMessageBarManager.ShowQualifying();
        SetWildBall(Hub.betManager.CurrBetIndex >= BallFromBet);
    }

    public void ShowHurryUpPanel()
    {
        _hurry?.Stop();
        _hurry = Run(WaitShowHurryUpPanel());
    }

    /// <summary>A player who comes back into free games finds only the sign.</summary>
    public void ShowHurryUp_ForNormalFgRecover() => go_rankTimer.Active = Hub.battleEventManager.bIsShowHurryUp = true;

    public void CloseHurryUpPanel()
    {
        _hurry?.Stop();
        _hurryUpAniCtrl.Stop();
        go_rankTimer.Calm();
        go_rankTimer.Active = false;
    }

    /// <summary>Tells a player who has missed the final how many spins were missing; ends when that has gone.</summary>
    public Wait ShowMissPanel()
    {
        CloseHurryUpPanel();
        _spinsMissed.Set(Hub.Battle.PreSpin);
        _toFinal.Says(Hub.Battle.PreSpin == 1 ? "g036_to_final_one" : "g036_to_final");
        _missAniCtrl.Play();
        return Wait.While(() => _missAniCtrl.Node.Active);
    }

    /// <summary>An automatic spin begins, or the time is up: the way home is closed.</summary>
    public void CloseQuestion() => _goBackPanel.Active = false;

    private void AddTournamentPanels(Node screen)
    {
        _hurryUpAniCtrl = Hub.topMessageBarManager.AddHurryUp(2.8f);
        _missAniCtrl = AddMissed(screen, 3);
        _goBackPanel = new Node(screen, "way-home").Fill();
        var question = TipKit.Question(_goBackPanel, "", "", "", "", close: false);
        PanelKit.TitleOf(question.Panel).Says("g036_leave");
        question.Message.Says("g036_leave_text");
        question.Ok!.Says("g036_yes").AddClick(Hub.barTopGame.Btn_Home);
        question.Ok!.CarriesOn = true;
        question.Cancel!.Says("g036_no").AddClick(() => _goBackPanel.Active = false);
        PanelKit.Zoom(_goBackPanel);
        _goBackPanel.Active = false;
        Hub.barTopGame.m_btnHome!.RemoveAllClicks();
        Hub.barTopGame.m_btnHome.AddClick(Btn_ExclusiveHome);
    }

    /// <summary>Builds the board that tells how many spins were missing. Nothing has been won, so no gold shines.</summary>
    private OneShot AddMissed(Node screen, float seconds)
    {
        var node = new Node(screen, "missed").Fill();
        PanelKit.Dim(node, .84f);
        var place = node.Box("place", 0, 0, 0, 0).Stands(new Place(340, 320, 600, 184), new Place(60, 560, 600, 184));
        var board = new Node(place, "board").Fill();
        _ = new NoticeBoard(board, _stage.Theme, _stage.Theme.Guest("knight-helmet"), "g036_missed", shines: false);
        _spinsMissed = board.Text("", 120, 112, new TextLook(80, Face.Gold, 14), fit: 130);
        _toFinal = board.Text("", 192, 112, new TextLook(36, Edge: 7), Align.Left, 340);
        return new OneShot(node, new Clip(
            "missed",
            seconds,
            false,
            new Track("dim", Moves.Alpha, (0, 0), (.25f, 1), (seconds - .25f, 1), (seconds, 0)),
            new Track("place", Moves.Scale, (seconds - .2f, 1), (seconds, 0, Ease.In))));
    }

    /// <summary>A player who has yet to qualify is asked first.</summary>
    private void Btn_ExclusiveHome()
    {
        if (!Hub.betManager.bBetSelectOver || Hub.topMessageBarManager.bIsChangeFinalMessage)
        {
            Hub.barTopGame.Btn_Home();
            return;
        }

        _goBackPanel.Active = true;
        Hub.soundSystem.Play(Sound.G036_G004_SE_MapUiOpen);
    }

    /// <summary>Places the orb; in the nest it lies beside the last egg.</summary>
    private void PlaceOrb(bool isUpright) => _orb.Put((_isInNest, isUpright) switch
    {
        (true, true) => new Place(372, 256, 150, 150, .86f),
        (true, false) => new Place(126, 408, 150, 150, .88f),
        (false, true) => new Place(176, 291, 150, 150, .84f),
        _ => new Place(1018, 272, 150, 150, .85f),
    });

    private void SetWildBall(bool isOpen)
    {
        (_wildUnLockEffect.Active, _aniWildBallLock.Active) = (isOpen, !isOpen);
        _aniWildBall.Color = isOpen ? Color.White : Color.Hex(0x8A84A0);
        WildBall.Bump();
    }

    private IEnumerator<Wait> WaitShowHurryUpPanel()
    {
        if (bHasPanelUI)
        {
            yield return Wait.While(() => bHasPanelUI);
        }

        _hurryUpAniCtrl.Play();
        Hub.soundSystem.Play(Sound.G036_G034_SE_Gorilla_SmallRoar);
        Hub.soundSystem.Play(Sound.G036_SE_DragonFlame);
        yield return Wait.While(() => _hurryUpAniCtrl.Node.Active);
        go_rankTimer.PopIn();
        yield return .3f;
        go_rankTimer.Pulse(1.08f, .8f);
    }
}
