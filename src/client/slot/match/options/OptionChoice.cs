using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// The player chooses how to play his free games. The numbers of the mystery roll before they are known, and in power mode all cards roll
/// once more for what is added to them.
/// </summary>
public abstract partial class OptionChoice : SlotFeature
{
    private const float FadeTime = .5f;

    private static readonly string[] PassingGames = ["25", "15", "10", "6"];
    private static readonly string[] PassingWilds = ["12", "24", "36", "48"];
    private static readonly string[] PassingMoreGames = ["+5", "+10", "+15", "+20", "+25", "+30", "+35", "+40"];
    private static readonly string[] PassingMoreWilds = ["+8", "+12", "+16", "+20", "+24", "+28"];

    private readonly ChoiceStyle _style;
    private readonly OptionCard[] _cards;
    private readonly Node _bar;
    private readonly Label _result;
    private readonly OneShot _hit;
    private readonly BowFlights _light;
    private readonly Node _noticeShade;
    private readonly OneShot _notice;

    private int? _chosen;

    public Node ChooseUI { get; }

    protected override MatchMainGame Game => (MatchMainGame)base.Game;

    protected override Exit Exit => Exit.CheckState;

    protected Node Host { get; }

    /// <summary>As the last reply tells them.</summary>
    protected abstract IReadOnlyList<FreeOption> Options { get; }

    /// <summary>The option that the server has taken.</summary>
    protected abstract int Chosen { get; }

    private bool IsPowerNext => Data.nextGameType is Gs.EnumGameType.GameMega or Gs.EnumGameType.GameSuper;

    protected override IEnumerator<Wait> Intro()
    {
        Open(FadeTime);
        yield break;
    }

    protected override void Restore() => Open(0);

    /// <summary>Goes on from where the server stands, and stays on the screen until the free games have come.</summary>
    protected override IEnumerator<Wait> Play()
    {
        if (Data.nextGameType == Gs.EnumGameType.GameChoose)
        {
            yield return Wait.For(TakeChoice());
            yield return Wait.For(ShowChoice());
        }
        else
        {
            Decide(Chosen);
            ShowResult();
        }

        if (IsPowerNext)
        {
            yield return Wait.For(AddPower(Data.nextGameType == Gs.EnumGameType.GameSuper));
        }

        Hub.Sounds.FadeOut(_style.Music, _style.ResultStays);
        yield return Seconds(_style.ResultStays);
    }

    protected abstract void Send(int option);

    /// <summary>The chosen card has its numbers.</summary>
    protected virtual void CardOpens()
    {
    }

    private void Open(float seconds)
    {
        _chosen = null;
        ChooseUI.Active = true;
        ChooseUI.Alpha = 0;
        World.Tweens.Fade(ChooseUI, 1, seconds);
        _result.Says("match_choose_hint");
        Array.ForEach(_cards, card => card.Init());
        ShowOptions();
        Game.PlayMusic(_style.Music);
    }

    private void Btn_Choose(int option)
    {
        Decide(option);
        Send(option);
        Play(SlotCommonAudioSource.SE_Slot_PressButton);
    }

    private void Decide(int chosen)
    {
        _chosen = chosen;
        foreach (var (option, card) in _cards.Index())
        {
            card.Decide(option == chosen);
        }
    }

    private IEnumerator<Wait> TakeChoice()
    {
        yield return Seconds(FadeTime);
        Array.ForEach(_cards, card => card.button.Interactable = true);
        var patience = Run(ChooseLater());
        yield return Wait.Until(() => _chosen is not null);
        patience.Stop();
    }

    private IEnumerator<Wait> ChooseLater()
    {
        yield return Seconds(_style.ChoosesItselfAfter);
        if (_chosen is null)
        {
            Btn_Choose(_style.Mystery);
        }
    }

    private IEnumerator<Wait> ShowChoice()
    {
        if (_chosen == _style.Mystery)
        {
            yield return Wait.For(Roll([_style.Mystery], PassingGames, PassingWilds));
        }

        yield return Reply();
        if (Chosen != _chosen)
        {
            World.Log.Error($"Server : {Chosen}, Client : {_chosen}", this);
            Decide(Chosen);
        }

        CardOpens();
        yield return Seconds(_style.Opens);
        ShowOptions();
        ShowResult();
        _style.Shows.Play();
        yield return Seconds(1);
    }

    private IEnumerator<Wait> AddPower(bool addsWilds)
    {
        Link.SendStep();
        _style.Power.Play();
        _noticeShade.Active = true;
        _notice.Play();
        yield return Wait.While(() => _notice.Node.Active);
        _noticeShade.Active = false;
        yield return Wait.For(Roll([.. Enumerable.Range(0, Count)], PassingMoreGames, addsWilds ? PassingMoreWilds : null));
        _light.Send(_cards[Chosen].Node.WorldPosition, _bar.WorldPosition, .4f, .55f);
        yield return Seconds(.95f);
        _style.Adds.Play();
        _style.Shows.Play();
        ShowResult();
        yield return Seconds(1.5f);
    }

    /// <summary>The reels of these cards roll until the reply is here, and stop on it: the games first, then the wilds.</summary>
    private IEnumerator<Wait> Roll(int[] options, string[] games, string[]? wilds)
    {
        _style.Rolls.Play();
        Array.ForEach(options, option => _cards[option].Games.Roll(games));
        if (wilds is not null)
        {
            Array.ForEach(options, option => _cards[option].Wilds.Roll(wilds));
        }

        yield return Seconds(_style.GamesRoll);
        yield return Reply();
        Array.ForEach(options, option => _cards[option].Games.StopOn(OptionCard.TextOf(Options[option].Games, Options[option].AddedGames)));
        yield return Wait.While(() => _cards.Any(card => card.Games.IsRolling));
        _style.Rolls.Stop();
        _style.RollStops.Play();
        if (wilds is not null)
        {
            yield return Seconds(_style.WildsRollOn);
            Array.ForEach(options, option => _cards[option].Wilds.StopOn(OptionCard.TextOf(Options[option].Wilds, Options[option].AddedWilds)));
            yield return Wait.While(() => _cards.Any(card => card.Wilds.IsRolling));
            _style.RollStops.Play();
        }

        yield return Seconds(.7f);
    }

    private void ShowOptions()
    {
        foreach (var (card, option) in _cards.Zip(Options))
        {
            card.Show(option);
        }
    }

    private void ShowResult()
    {
        var chosen = Options[Chosen];
        _result.Says("match_chosen", OptionCard.TextOf(chosen.Games + chosen.AddedGames), OptionCard.TextOf(chosen.Wilds + chosen.AddedWilds));
        _bar.Bump(1.15f);
        _hit.Play();
    }
}
