using Sound = Kavora.Games.G038.G038_SoundSystem.Sound;

namespace Kavora.Games.G038;

/// <summary>Free, mega and ultra free games. While their first spin turns, cash boxes drop on the reels.</summary>
public sealed class G038_SlotFreeGame(SlotStage stage, G038_SlotMainGame game, FeatureBoards boards, BowFlights boxes)
    : OptionFreeGame(stage, game, boards, Figure)
{
    private const string Figure = "tycoon-figure";
    private const int LeastBoxes = 7;
    private const int MostBoxes = 10;
    private const float fIntervalTime = .3f;
    private const float BoxStays = .833f;

    private readonly G038_GameManager g038gm = game.g038gm;

    protected override string SuperBet => g038gm.gameData.extraInfo.MapGameAvgbet;

    protected override string Title => !IsSuper ? base.Title : IsMega ? "g038_mega" : "g038_ultra";

    protected override FreeStyles Styles => !IsSuper
        ? base.Styles
        : FreeStyles.Of(Figure, null, g038gm.soundSystem.Entry(Sound.G038_SE_Ultra_MegaFreeGame_Result)).As(IsMega ? BoardDress.Mega : BoardDress.Super, Title);

    private bool IsMega => Data.lastHitGameRec?.ContainsKey((int)Gs.EnumGameType.GameMega) == true;

    public override IEnumerator<Wait> AddWilds()
    {
        for (int box = World.Random.Range(LeastBoxes, MostBoxes + 1); box > 0; box--)
        {
            boxes.Drop(Game.wins.AnyPlace(), BoxStays);
            g038gm.soundSystem.Play(Sound.G038_G024_SE_FGOpening);
            yield return Seconds(fIntervalTime);
        }

        yield return Seconds(BoxStays);
    }
}
