/*
 * Runs the choice of free games from the player's press to the fade of the music. Reveal shows the
 * drawn numbers, and Finish adds a power step if one is next, in which all cards roll for extra
 * games and, in the super game, extra wilds. Resume restores the same picture from the last step
 * of the record without rolling. Steps[0] holds the choice and Steps[1] the additions, with one
 * cell per card in card order, so an option number indexes both cards and cells.
 */
using Sound = Kavora.Games.G038.G038_SoundSystem.Sound;

namespace Kavora.Games.G038;

/// <summary>The tycoon's choice. Its mystery comes last, and the numbers that were won come out of his smoke.</summary>
public sealed class G038_SlotChooseGame : OptionChoice
{
    private const float LoopTime = 1.8f;
    private const float ExpandTime = .4f;
    private const float FlyTime = .3f;
    private const float SmokeTime = 2.5f;
    private const float HitTime = .15f;

    private readonly G038_ChooseButton[] _chooseButtonList;
    private readonly OneShot _smoke;

    public G038_SlotChooseGame(SlotStage stage, G038_SlotMainGame game)
        : base(stage, StyleOf(stage.Theme, game.g038gm.soundSystem))
    {
        // Hub is still null while the base constructor runs, which is why StyleOf is static and
        // gets the sounds from the game.
        Hub = game.g038gm;
        // The cast holds because the Card factory in StyleOf makes only this type.
        _chooseButtonList = [.. Cards.Cast<G038_ChooseButton>()];
        Hub.billionaireManager.Seat(Host);
        _smoke = G038_TransitionsManager.SmokeOver(TitleBar, stage.Theme, SmokeTime);
    }

    protected override G038_GameManager Hub { get; }

    protected override float ChoosesItselfAfter => 5;

    private G038_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>The choice, and after it the step that has added to it.</summary>
    private IList<Gs.G038WheelGameInfo> Steps => Hub.gameData.extraInfo.WheelGameInfo;

    protected override void Send(int option) => Hub.gameNetwork.SendChooseRequest(option);

    protected override IEnumerator<Wait> Reveal(int option)
    {
        var mystery = _chooseButtonList[Mystery];
        if (option == Mystery)
        {
            // The mystery's reels roll before the reply is awaited, so they cover the delay and
            // turn for at least 1.8 s. A card with printed numbers opens at once.
            mystery.SpinReel();
            yield return HearReels();
        }
        else
        {
            OpenCard(option);
        }

        yield return Reply();
        // Without numbers there is nothing to stop on or show. The rolling sound is ended here
        // because Stop, which normally does it, is skipped.
        if (!IsTold(0))
        {
            Sounds.Stop(Sound.G038_G024_SE_AddSpinAndW1);
            yield return Wait.For(Finish(option));
            yield break;
        }

        int chosen = Steps[0].ChooseIdx;
        // The server's choice prevails: the cards are decided again, and the numbers shown below
        // are those of its cell.
        if (chosen != option)
        {
            World.Log.Error($"Server : {chosen}, Client : {option}", this);
            Decide(chosen);
        }

        if (option == Mystery)
        {
            var drawn = Steps[0].Cells[Mystery];
            // Games come to rest first while the wilds roll on; each Stop leaves the frame on the
            // reel just read.
            yield return Wait.For(Stop([mystery.Games], [drawn.MaxRound], mystery.Games));
            yield return Wait.For(Stop([mystery.Wilds], [drawn.WildNum], mystery.Wilds));
            yield return .7f;
            OpenCard(chosen);
        }

        _smoke.Play();
        Hub.billionaireManager.ShowChooseBillionaireLittleSmoke();
        yield return SmokeTime;
        ShowOption(chosen, Steps[0].Cells[chosen]);
        yield return .6f;
        Array.ForEach(_chooseButtonList, card => card.EnableBarLightFx(false));
        Sounds.Stop(Sound.G038_G004_SE_OpenVault);
        yield return Wait.For(Finish(chosen));
    }

    protected override IEnumerator<Wait> Resume()
    {
        // With no steps the index is -1, IsTold is false, and the choice closes as the mystery.
        if (!IsTold(Steps.Count - 1))
        {
            return Finish(Mystery);
        }

        var step = Steps[^1];
        Decide(step.ChooseIdx);
        ShowOption(step.ChooseIdx, step.Cells[step.ChooseIdx]);
        // Only cards that were given extra games show an addition. Extra wilds are tested apart,
        // since a step may add games alone.
        foreach (var (card, cell) in _chooseButtonList.Zip(step.Cells).Where(pair => pair.Second.AddRound > 0))
        {
            card.Show(new FreeOption(cell.MaxRound, cell.WildNum));
            card.Games.Show(cell.AddRound, isAdded: true);
            if (cell.AddWildNum > 0)
            {
                card.Wilds.Show(cell.AddWildNum, isAdded: true);
            }
        }

        // A power step still to come is played by Finish; otherwise the choice is over and only
        // its music has to stop.
        if (IsPowerNext)
        {
            return Finish(step.ChooseIdx);
        }

        Sounds.StopMusic();
        return GameWait.Nothing();
    }

    /// <summary>Without its numbers a step has nothing to show, and the games come all the same.</summary>
    private bool IsTold(int step) => Steps.ElementAtOrDefault(step)?.Cells.Count >= Cards.Count;

    private static ChoiceStyle StyleOf(SlotTheme theme, G038_SoundSystem sounds) => new()
    {
        Printed = [new(25, 12), new(15, 24), new(10, 36), new(6, 48), default],
        Card = (place, art, printed) => new G038_ChooseButton(place, theme, art, printed),
        Wild = "cash-box",
        OpensIn = .7f,
        PowerNotice = 3.5f,
        Music = sounds.Entry(G038_SoundSystem.Music.G038_BGM_ChooseFreeGame),
        Power = sounds.Entry(Sound.G038_G024_SE_PowerMode),
    };

    /// <summary>
    /// The sound started here is stopped in Reveal, once the numbers have been shown.
    /// </summary>
    private void OpenCard(int option)
    {
        _chooseButtonList[option].EnableBarLightFx(true);
        Sounds.Play(Sound.G038_G004_SE_OpenVault);
    }

    private void ShowOption(int option, Gs.G038WheelGameCellInfo cell)
    {
        // The card keeps the drawn numbers while the title bar shows the sums: 10 games with 5
        // added read 10 on the card and 15 on the bar.
        _chooseButtonList[option].Show(new FreeOption(cell.MaxRound, cell.WildNum));
        TitleBar.Show(new FreeOption(cell.MaxRound + cell.AddRound, cell.WildNum + cell.AddWildNum));
    }

    private IEnumerator<Wait> Finish(int chosen)
    {
        if (IsPowerNext)
        {
            yield return Wait.For(WaitShowExtraResult(chosen));
        }

        Sounds.FadeOut(G038_SoundSystem.Music.G038_BGM_ChooseFreeGame, MachineSounds.FadeTime);
        yield return MachineSounds.FadeTime;
        Sounds.StopMusic();
    }

    private IEnumerator<Wait> WaitShowExtraResult(int chosen)
    {
        // The request goes out before the notice, so the reply can travel while the notice is up;
        // then whatever is left of the wait follows.
        var reply = Send();
        yield return ShowPowerNotice();
        yield return reply;
        // Both steps are needed, the first for the mystery's wilds and the second for the
        // additions. Leaving here still lets Finish fade the music.
        if (!IsTold(0) || !IsTold(1))
        {
            yield break;
        }

        bool isSuper = Data.currentGameType == Gs.EnumGameType.GameSuper;
        var (card, cells) = (_chooseButtonList[chosen], Steps[1].Cells);
        // The mystery may not have been the chosen card, so its drawn wilds are put up before the
        // reels roll. In a mega step that reel stays still and keeps this number.
        _chooseButtonList[Mystery].Wilds.Show(Steps[0].Cells[Mystery].WildNum);
        Array.ForEach(_chooseButtonList, isSuper ? one => one.SpinReelSuper() : one => one.SpinReelMega());
        yield return HearReels();
        yield return Wait.For(Stop([.. Cards.Select(one => one.Games)], cells.Select(cell => cell.AddRound), card.Games));
        if (isSuper)
        {
            yield return Wait.For(Stop([.. Cards.Select(one => one.Wilds)], cells.Select(cell => cell.AddWildNum), card.Wilds));
        }

        yield return .7f;
        card.EnableBarLightFx(true);
        // The flight lengthens with the card's index: .3 s for the first card and 1.5 s for the
        // fifth, to which the wait adds .4 s of expansion.
        float flies = FlyTime * (chosen + 1);
        Light.Send(card.Node.WorldPosition, TitleBar.Node.WorldPosition, ExpandTime, flies);
        yield return ExpandTime + flies;
        yield return Wait.For(CountIn(cells[chosen], isSuper));
    }

    /// <summary>The light has reached the bar: it hits the wilds first, then the games.</summary>
    private IEnumerator<Wait> CountIn(Gs.G038WheelGameCellInfo cell, bool isSuper)
    {
        Sounds.Play(Sound.G038_G024_SE_AddSpinAndW1Stop);
        TitleBar.Node.Bump(1.12f);
        if (isSuper)
        {
            TitleBar.HitWilds();
            // The number changes .15 s after the hit, while this routine goes on waiting .3 s
            // before it hits the games.
            Delay(HitTime, () => TitleBar.SetWilds(cell.WildNum + cell.AddWildNum));
        }

        yield return 2 * HitTime;
        TitleBar.HitGames();
        yield return HitTime;
        TitleBar.SetGames(cell.MaxRound + cell.AddRound);
        yield return .7f;
    }

    /// <summary>The sound of rolling reels swells; the wait ends when they may stop.</summary>
    private Wait HearReels()
    {
        var rolls = Sounds.Entry(Sound.G038_G024_SE_AddSpinAndW1);
        // The volume starts at 0 and climbs back to the entry's own level in .2 s.
        rolls.Source.Volume = 0;
        rolls.Play();
        World.Tweens.To(() => rolls.Source.Volume, volume => rolls.Source.Volume = volume, rolls.fAudioVolumeOri, .2f, rolls);
        return LoopTime;
    }

    /// <summary>The one frame moves to the chosen card's reel when all have come to rest.</summary>
    private IEnumerator<Wait> Stop(NumberReel[] reels, IEnumerable<int> numbers, NumberReel framed)
    {
        // Zip pairs reels and numbers in order and ignores extra numbers. Each reel needs one, or
        // it would roll on and the wait below would not end; IsTold has checked the count.
        foreach (var (reel, number) in reels.Zip(numbers))
        {
            reel.StopOn(number);
        }

        yield return Wait.While(() => Array.Exists(reels, reel => reel.IsRolling));
        Sounds.Stop(Sound.G038_G024_SE_AddSpinAndW1);
        Sounds.Play(Sound.G038_G024_SE_AddSpinAndW1Stop);
        // Old frames are cleared before the new one is set, because the framed reel may itself be
        // a games reel.
        Array.ForEach(_chooseButtonList, card => card.Games.IsFramed = false);
        framed.IsFramed = true;
    }
}
