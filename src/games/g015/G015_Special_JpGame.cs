using Sound = Kavora.Games.G015.G015_SoundSystem.Sound;

namespace Kavora.Games.G015;

/// <summary>The cabinet opens on twelve coins. What a coin hides is known only once the server has answered its pick.</summary>
public sealed class G015_Special_JpGame(MatchBoard board, G015_SlotMainGame game, FeatureBoards boards) : MatchGame(board, game, boards, "cabinet")
{
    private static readonly string[] Kinds = ["MINI", "MINOR", "MAJOR", "GRAND"];

    private readonly G015_GameManager g015gm = game.g015gm;

    public override Gs.EnumGameType Kind => Gs.EnumGameType.GameJp;

    protected override IReadOnlyList<int> Cards =>
        [.. (Info.JpGames?.Symbol ?? []).Concat(Info.RemainingJpGames?.Symbol ?? []).Select(kind => Array.IndexOf(Kinds, kind))];

    protected override IEnumerable<int> Recorded => (Info.JpGames?.Pos ?? []).TakeWhile(coin => coin > 0).Select(coin => coin - 1);

    protected override IReadOnlyList<string> Prizes => Info.JpEachPrize;

    protected override bool IsOpen => true;

    private Gs.G015ExtraInfo Info => g015gm.gameData.G015ExtraInfo;

    protected override IEnumerator<Wait> Announce()
    {
        Game.wins.WinSymbolInit();
        yield return Wait.For(g015gm.HolyCabinet.Fill(.5f));
        Game.StopMusic();
        g015gm.soundSystem.Play(Sound.G015_SE_JackpotMatchTrigger);
        yield return Seconds(.5f);
        g015gm.HolyCabinet.Overflow();
        yield return Seconds(3.3f);
    }

    protected override void Send(IReadOnlyList<int> picks, int known) => G015_Network.SendSpinRequestForJpTs([.. picks.Skip(known).Select(coin => coin + 1)]);

    protected override void GemLights() => g015gm.soundSystem.Play(Sound.G015_SE_JackpotMatchJewel);

    protected override AudioSourceCtrl ResultSound => g015gm.soundSystem.Entry(Sound.G015_SE_JackpotMatchResult);

    protected override void PutUp()
    {
        base.PutUp();
        g015gm.HolyCabinet.Empty();
        g015gm.soundSystem.Play(Sound.G015_SE_JackpotMatchCutsceneOpen);
    }

    protected override void PutAway()
    {
        base.PutAway();
        g015gm.soundSystem.Play(Sound.G015_SE_JackpotMatchCutsceneOpen);
    }
}
