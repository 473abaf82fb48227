/*
 * Keeps one hidden letter, a Rider, on each reel face and a pool of tips that fly.
 * SetReelFaceExtraInfo fills or clears a rider whenever a face is written. Once the reels stand,
 * ShowCollectTip sends a tip from each rider the map has a place for, then hides the riders. The
 * last tip to arrive updates the map.
 */
using System.Numerics;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The letters of the main reels. They ride on their symbols, and fly to the word map when all reels stand.</summary>
public sealed class G033_TipManager : Component
{
    private const float Size = 66;
    private const int OverSymbols = 1000;

    private static readonly Vector2 Corner = new(44, -34);
    private static readonly TextLook Look = new(38, Face.Gold, 7);

    private readonly G033_GameManager _hub;
    private readonly SlotTheme _theme;
    private readonly List<G033_Tip> _tips = [];
    private readonly Dictionary<Text_ReelFace, Rider> _riders = [];

    internal G033_TipManager(SlotStage stage, G033_GameManager hub)
        : base(new Node(stage.Screen, "letters"))
    {
        (_hub, _theme) = (hub, stage.Theme);
        var picture = World.Art[_theme.Own("letter-leaf")];
        // Pairs each logical face with its picture by position; a face left without a rider would
        // make the lookup in SetReelFaceExtraInfo throw.
        foreach (var (face, shown) in hub.reelMgr.m_vecReel.Zip(stage.View.Faces).SelectMany(reel => reel.First.m_vecReelFace.Zip(reel.Second)))
        {
            var node = new Node(shown.Content, "letter") { Position = Corner / World.PixelsPerUnit, Active = false };
            // Scales the leaf to Size whatever its picture's width: 132 wide gives 66 / 132 = .5.
            _ = new Sprite(new Node(node, "leaf") { Scale = new Vector2(Size / picture.Width), Order = OverSymbols }, picture);
            var text = new Node(node, "text") { Scale = new Vector2(1 / World.PixelsPerUnit), SizeDelta = new Vector2(Size), Order = OverSymbols + 1 };
            _riders[face] = new Rider(node, new Label(text, Look));
        }
    }

    public void SetReelFaceExtraInfo(Text_ReelFace face, Gs.ReelSymbol symbol)
    {
        var rider = _riders[face];
        rider.Word = G033_ExtraInfoClass.Read(symbol.ExtraInfo);
        rider.Node.Active = rider.Word is not null;
        rider.Text.Text = rider.Word?.Letter ?? "";
    }

    /// <summary>The letters of a screen that is shown again were collected long ago.</summary>
    public void HideLetters()
    {
        foreach (var rider in _riders.Values)
        {
            (rider.Node.Active, rider.Word) = (false, null);
        }
    }

    /// <summary>The map shows what this spin has brought, even when the next one has begun meanwhile.</summary>
    public void ShowCollectTip()
    {
        var map = _hub.wordMapManager;
        // ToList fixes the choice now, as HideLetters clears the words it depends on.
        var landed = _hub.winSymbolSystem.Wins.FacesOf(_ => true).Select(cell => _riders[cell.Face])
            .Where(rider => rider.Word is { } word && map.Has(word)).ToList();
        var letters = _hub.gameData.Letters;
        foreach (var rider in landed)
        {
            var word = rider.Word!;
            // Flights take equal time, so one callback on the last tip updates the map and plays
            // its sound once.
            Action? arrived = rider == landed[^1] ? () => map.ShowTipsHitFx(letters) : null;
            FreeTip().CollectTip(word.Letter, rider.Node.WorldPosition, map.PlaceOf(word.Place), arrived);
        }

        // Comes after the loop, which still needs each rider's word and position.
        HideLetters();
        if (landed.Count > 0)
        {
            _hub.soundSystem.PlayAudio(Sound.G033_G010_SE_LettersFly, .15f);
        }
    }

    private G033_Tip FreeTip()
    {
        // CollectTip activates its tip at once, so the next search in the same loop passes it
        // over; the pool grows only when no tip is idle.
        var tip = _tips.Find(tip => tip.bCollectFinish);
        if (tip is null)
        {
            _tips.Add(tip = new G033_Tip(Node, _theme));
        }

        return tip;
    }

    private sealed record Rider(Node Node, Label Text)
    {
        public G033_ExtraInfoClass? Word { get; set; }
    }
}
