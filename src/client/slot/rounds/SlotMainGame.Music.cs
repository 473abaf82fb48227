namespace Kavora.Client;

/// <summary>How music and mascots follow a round.</summary>
public abstract partial class SlotMainGame
{
    /// <summary>The reel whose landing ends the suspense.</summary>
    private int? _lastHeld;

    /// <summary>A reel is held back, and something great may come of it.</summary>
    internal bool IsTense => _lastHeld is not null;

    public MachineCues Cues => OwnSounds?.Cues ?? MachineCues.None;

    /// <summary>Tunes and sounds of the machine; none for one that has only the common sounds.</summary>
    protected virtual MachineSounds? OwnSounds => null;

    /// <summary>The music of what is played now.</summary>
    protected internal virtual AudioSourceCtrl? Music => Cues.Music;

    /// <summary>Takes the music of what is played now to a part of its own volume.</summary>
    public void FadeMusicTo(float part, float seconds = MachineSounds.FadeTime)
    {
        if (Music is { } music)
        {
            OwnSounds?.FadeTo(music, part, seconds);
        }
    }

    /// <summary>Lets all figures in sight play a move. At a suspense and before a big win they do so by themselves.</summary>
    public void MascotsPlay(string move) =>
        Node.FindAll<Mascot>().FindAll(mascot => !slotGameManager.Stage.IsAtRest(mascot.Node)).ForEach(mascot => mascot.Play(move));

    /// <summary>Lets the music go on, and fade away unless the player spins soon.</summary>
    protected void LetMusicRest()
    {
        if (Cues is { MusicRests: true, Music: { } music })
        {
            OwnSounds!.KeepPlaying(music);
            OwnSounds.StartMainMusicFade(music);
        }
    }

    /// <summary>
    /// Lowers the tune that is heard; the answer brings it back. A tune that a feature has silenced is brought back, too, when the total is
    /// shown after it.
    /// </summary>
    private Action Dip(MusicDip? dip)
    {
        var silenced = slotGameManager.bShowTotalWin && Music is { bIsUsing: true } own ? own : null;
        if (dip is not { } by || OwnSounds is not { } sounds || (sounds.Heard ?? silenced) is not { } music)
        {
            return static () => { };
        }

        sounds.FadeTo(music, by.Level, by.Down);
        return () => sounds.FadeTo(music, 1, by.Up);
    }

    private int HoldBack(int reel)
    {
        MascotsPlay(Mascot.Hint);
        if (_lastHeld is null && Cues.UnderSuspense is { } dip)
        {
            FadeMusicTo(dip.Level, dip.Down);
        }

        int next = FocusBegins(reel);
        _lastHeld = Cues.SuspenseEnds == SuspenseEnd.LastReel ? Reels.Count - 1 : next == reel + 1 && next < Reels.Count ? next : reel;
        return next;
    }

    private void FollowSuspense()
    {
        if (_lastHeld is not { } reel || !Reels.At(reel).m_bReelStop)
        {
            return;
        }

        _lastHeld = null;
        if (Cues is { UnderSuspense: { } dip, SuspenseEnds: not SuspenseEnd.Round })
        {
            FadeMusicTo(1, dip.Up);
        }
    }
}
