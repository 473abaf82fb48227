/*
 * Builds and switches the orb, two captions and the question before leaving, and reads the state
 * of play from the hub. The constructor makes only the orb; AddPanels must run before the other
 * calls, since the captions and the question are null until then. BetEnterSetUI and BetExitSetUI
 * swap the screen between choosing a bet and playing for it. The call to hurry is a task that
 * waits for a free screen, and CloseHurryUpPanel ends it at whatever stage it has reached.
 */
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>What stands round a tournament: the orb that dragons come from, the calls to hurry and of a miss, and the question on the way home.</summary>
public sealed class TournamentPanels : Component
{
    /// <summary>The lowest bet that opens the orb.</summary>
    public const int BallFromBet = 2;

    private readonly G036_GameManager _hub;
    private readonly Image aniWildBall;
    private readonly Node aniWildBallLock;
    private readonly Node WildUnLock_effect;
    private OneShot HurryUp_aniCtrl = null!;
    private OneShot Miss_aniCtrl = null!;
    private Node goBack_Panel = null!;
    private StepTask? _hurry;

    internal TournamentPanels(Node node, G036_GameManager hub, SlotTheme theme) : base(node)
    {
        _hub = hub;
        var place = node.Box("orb", 0, 0, 150, 150).Stands(new Place(1022, 284, 150, 150), new Place(446, 178, 150, 150, .8f));
        WildUnLock_effect = EffectKit.Rays(place, 75, 64, 260, .8f).Node;
        aniWildBall = place.Picture(theme.Own("orb-wild"), 0, 0, 150);
        aniWildBallLock = BadgeKit.Lock(place, 48, 34, 54).Node;
        SetBall(false);
    }

    public Node WildBall => aniWildBall.Node;

    public bool IsHurrying => HurryUp_aniCtrl.Node.Active;

    private G036_TopMessageBarManager TopBar => _hub.topMessageBarManager;

    /// <summary>What comes over the bars.</summary>
    internal void AddPanels(Node screen, SlotTheme theme)
    {
        HurryUp_aniCtrl = CaptionKit.Caption(screen, "g036_hurry", theme.Own("red-dragon-wild"), 2.8f);
        Miss_aniCtrl = CaptionKit.Caption(screen, "g036_missed", theme.Own("knight-helmet"), 3);
        goBack_Panel = new Node(screen, "way-home").Fill();
        var question = TipKit.Question(goBack_Panel, "", "", "", "", close: false);
        PanelKit.TitleOf(question.Panel).Says("g036_leave");
        question.Message.Says("g036_leave_text");
        // Yes goes straight to the bar's own Btn_Home, not through the button, whose click opens
        // this question.
        question.Ok!.Says("g036_yes").AddClick(_hub.barTopGame.Btn_Home);
        question.Ok!.CarriesOn = true;
        question.Cancel!.Says("g036_no").AddClick(() => goBack_Panel.Active = false);
        PanelKit.Zoom(goBack_Panel);
        goBack_Panel.Active = false;
        // The button's earlier clicks go first, or a press could leave the game while the question
        // opens. The hub's top bar and its button must exist by now.
        _hub.barTopGame.m_btnHome!.RemoveAllClicks();
        _hub.barTopGame.m_btnHome.AddClick(Btn_ExclusiveHome);
    }

    /// <summary>Between tournaments.</summary>
    public void BetEnterSetUI()
    {
        _hub.barBottomGame.m_goBetPanel.Active = false;
        _hub.RankManager.SetShown(false);
        TopBar.HideTopMessage();
        CloseHurryUpPanel();
        SetBall(false);
    }

    /// <summary>A tournament is played with the bet of this place among the five.</summary>
    public void BetExitSetUI(int CurrBetIndex)
    {
        _hub.barBottomGame.m_goBetPanel.Active = true;
        _hub.RankManager.SetShown(true);
        _hub.soundSystem.Play(Sound.G036_G011_SE_DenmoorBonusLightPoint);
        // Places count from 0, so the two lowest bets, 0 and 1, keep the orb locked and 2 and
        // above open it.
        SetBall(CurrBetIndex >= BallFromBet);
        TopBar.ShowQualifying();
        if (_hub.Battle.PreSpin == 0)
        {
            TopBar.SetFinalTopMessage();
        }
    }

    /// <summary>
    /// The task is kept so that it can be stopped even while it still waits to show anything.
    /// </summary>
    public void ShowHurryUpPanel() => _hurry = Run(WaitShowHurryUpPanel());

    public void CloseHurryUpPanel()
    {
        // The task is stopped before the caption, or it could take the caption's end for its cue
        // and light the sign in the top bar again.
        _hurry?.Stop();
        HurryUp_aniCtrl.Stop();
        TopBar.HurryUp.Calm();
        TopBar.HurryUp.Active = false;
    }

    /// <summary>An automatic spin begins, or the time is up: the way home is closed.</summary>
    public void CloseQuestion() => goBack_Panel.Active = false;

    /// <summary>Ends when it has gone.</summary>
    public Wait ShowMissPanel()
    {
        CloseHurryUpPanel();
        Miss_aniCtrl.Play();
        // The caption plays from the call itself; the wait only watches its node, so a caller need
        // not wait for it.
        return Wait.While(() => Miss_aniCtrl.Node.Active);
    }

    /// <summary>A player who has yet to qualify is asked first.</summary>
    private void Btn_ExclusiveHome()
    {
        // While the bet is still being chosen, or with PreSpin at 0, the player leaves without
        // being asked.
        if (!_hub.betManager.bBetSelectOver || _hub.Battle.PreSpin == 0)
        {
            _hub.barTopGame.Btn_Home();
            return;
        }

        goBack_Panel.Active = true;
        _hub.soundSystem.Play(Sound.G036_G004_SE_MapUiOpen);
    }

    private void SetBall(bool isOpen)
    {
        (WildUnLock_effect.Active, aniWildBallLock.Active) = (isOpen, !isOpen);
        aniWildBall.Color = isOpen ? Color.White : Color.Hex(0x8A84A0);
        WildBall.Bump();
    }

    private IEnumerator<Wait> WaitShowHurryUpPanel()
    {
        // Nothing is shown over an open panel or before the bet is chosen; both are asked again
        // until neither holds.
        yield return Wait.While(() => _hub.panelManager.bHasPanelUI || !_hub.betManager.bBetSelectOver);
        HurryUp_aniCtrl.Play();
        _hub.soundSystem.Play(Sound.G036_G034_SE_Gorilla_SmallRoar);
        _hub.soundSystem.Play(Sound.G036_SE_DragonFlame);
        // The sign in the top bar takes over when the caption has gone, and pulses until
        // CloseHurryUpPanel calms it.
        yield return Wait.While(() => IsHurrying);
        TopBar.HurryUp.Active = true;
        TopBar.HurryUp.Pulse(1.12f, .8f);
    }
}
