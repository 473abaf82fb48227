using static Kavora.Games.G024.G024_GameManager;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G024.G024_SoundSystem.Sound;

namespace Kavora.Games.G024;

/// <summary>What happens on landed reels: golden dragons fill them, coins fly into the bowl, and clouds burst.</summary>
public sealed partial class G024_SlotMainGame : OptionMainGame
{
    private const float SlideTime = .5f;

    public G024_GameManager g024gm;

    private readonly OneShot _lightning;

    protected override int WildId => Coin;

    protected override float ScattersStay => 2.5f;

    protected override ResumeRow[] Resumes =>
    [
        new(null, CollectG024MatchJp, null, WithinFree(ResumeMatch)),
        new(GameMatch, null, null, WithinFree(ResumeMatch)),
        new(GameChoose, null, null, ResumeChoice),
        new(GameMega, null, null, ResumeChoice),
        new(GameSuper, null, null, ResumeChoice),
    ];

    protected override void TakeRecord(Gs.ReConnectInfo round) => g024gm.gameData.Take(round.G024ExtraInfo);

    protected override string? TextOn(Gs.ReelSymbol symbol) => symbol.Id == GoldWild ? SymbolWords.Wild : null;

    /// <summary>Any unbroken run of drums or coins from the first reel on raises the hope, once a drum is in it.</summary>
    protected override int FirstFocus()
    {
        int run = Enumerable.Range(0, Reels.Count - 1).TakeWhile(reel => wins.Lands(reel, IsInRun) > 0).Count();
        int drum = Enumerable.Range(0, run).FirstOrDefault(reel => wins.Lands(reel, symbol => symbol == ScatterId) > 0, run);
        int focus = Math.Max(drum, 1) + 1;
        return focus <= run ? focus : -1;
    }

    protected override IEnumerator<Wait> ShowLanded()
    {
        if (wins.Pull(GoldWild, SlideTime))
        {
            g024gm.soundSystem.Play(Sound.G024_SE_W1);
            yield return Wait.While(() => wins.IsPulling);
        }

        g024gm.coinBowlControl.Collect(wins.Find(symbol => symbol is GoldWild or Coin).ConvertAll(wins.PlaceOf), .5f, .6f);
        if (wins.Find(symbol => symbol == Cloud) is [_, ..] clouds)
        {
            g024gm.soundSystem.Play(Sound.G024_SE_LightningBoom);
            wins.Dance(clouds);
            yield return Seconds(.7f);
            _lightning.Play();
            yield return Seconds(.1f);
            wins.Reveal(clouds);
            yield return Seconds(.3f);
        }
    }
}
