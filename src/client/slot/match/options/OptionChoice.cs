using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The player chooses how to play his free games, from cards that print their own numbers. How the server's numbers are revealed is each
/// machine's own. The screen stays until they have come.
/// </summary>
public abstract partial class OptionChoice : SlotFeature
{
    private readonly ChoiceStyle _style;
    private readonly House _house;
    private readonly Label _title;
    private readonly Node _noticeShade;
    private readonly OneShot _notice;

    private int? _chosen;
    private StepTask? _beckons;

    public Node ChooseUI { get; }

    /// <summary>The last choice has been made and shown.</summary>
    public bool IsOver { get; set; }

    protected override MatchMainGame Game => (MatchMainGame)base.Game;

    protected override Exit Exit => Exit.CheckState;

    /// <summary>Seconds for which the cards can be pressed before the mystery is taken.</summary>
    protected abstract float ChoosesItselfAfter { get; }

    /// <summary>The place of the figure that presents the choice.</summary>
    protected Node Host { get; }

    protected IReadOnlyList<OptionCard> Cards { get; }

    protected ChoiceBar TitleBar { get; }

    /// <summary>The flights that carry what a further step has added from the card to the bar.</summary>
    protected ArcFlights Light { get; }

    protected int Mystery => Array.FindIndex(_style.Printed, option => option.IsMystery);

    protected bool IsPowerNext => Data.nextGameType is Gs.EnumGameType.GameMega or Gs.EnumGameType.GameSuper;

    public void Close()
    {
        if (ChooseUI.Active)
        {
            ChooseUI.Active = false;
            _house.Rest();
        }
    }

    protected override IEnumerator<Wait> Intro()
    {
        _house.Wake();
        yield return Wait.Until(() => _house.IsReady);
        Open();
        Arrive();
        yield return _style.OpensIn;
        Hub.Sounds.KeepPlaying(_style.Music);
    }

    protected override void Restore()
    {
        _house.Wake();
        Open();
        Hub.Sounds.KeepPlaying(_style.Music);
    }

    protected override IEnumerator<Wait> Play()
    {
        if (Data.nextGameType != Gs.EnumGameType.GameChoose)
        {
            yield return Wait.For(Resume());
            yield break;
        }

        foreach (var card in Cards)
        {
            card.Open();
        }

        _beckons = Run(Beckon());
        for (float left = ChoosesItselfAfter; left > 0 && _chosen is null; left = MathF.Ceiling(left) - 1)
        {
            TitleBar.CountDown((int)MathF.Ceiling(left));
            yield return GameWait.Until(() => _chosen is not null, left - MathF.Ceiling(left) + 1);
        }

        Choose(Mystery);
        yield return Wait.For(Reveal(_chosen!.Value));
    }

    protected override void HandBack()
    {
        IsOver = true;
        base.HandBack();
    }

    protected abstract void Send(int option);

    /// <summary>Shows what the choice has won, from the press, whose request is on its way, until the free games may begin.</summary>
    protected abstract IEnumerator<Wait> Reveal(int option);

    /// <summary>Shows the choice to a player who has come back after he has made it, until the free games may begin.</summary>
    protected abstract IEnumerator<Wait> Resume();

    /// <summary>Lets one card stand out; nothing asks any more.</summary>
    protected void Decide(int chosen)
    {
        _chosen = chosen;
        _title.Says(chosen == Mystery ? "match_mystery" : "slot_free_games");
        TitleBar.Show();
        _beckons?.Stop();
        foreach (var (option, card) in Cards.Index())
        {
            card.Decide(option == chosen);
        }

        World.Tweens.Stretch(Cards[chosen].Node, new Vector2(1.07f), .4f).Eased(Ease.OutBack);
        _lights[chosen].Active = true;
        _lights[chosen].Pulse(1.05f, .9f);
    }

    /// <summary>Announces the further step; the wait ends when the notice has gone.</summary>
    protected Wait ShowPowerNotice()
    {
        _title.Says("match_power");
        _style.Power.ResumeOriVolume();
        _style.Power.Play();
        _noticeShade.Active = true;
        _notice.Play(() => _noticeShade.Active = false);
        return Wait.While(() => _noticeShade.Active);
    }

    private void Open()
    {
        (_chosen, IsOver) = (null, false);
        ChooseUI.Active = true;
        Array.ForEach(_lights, static light => light.Active = false);
        _title.Says("match_choose");
        TitleBar.Ask();
        foreach (var card in Cards)
        {
            card.Init();
        }
    }

    /// <summary>Takes the player's choice. Only the first one counts.</summary>
    private void Choose(int option)
    {
        if (_chosen is null)
        {
            Decide(option);
            Send(option);
        }
    }
}
