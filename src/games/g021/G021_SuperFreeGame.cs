/*
 * Runs the free games of a map house on top of TwinFreeGame and adds an opening show to the first
 * turn of the reels. ShowFreeStart raises bNeedShowAddPumpkin, which keeps reels from landing
 * through MayLand. ReelsTurn then starts the show: the sets go dark, symbols fly into them, and a
 * panel tells how many were added. The show lowers the flag as its last step, and the reels may
 * land.
 */
using System.Numerics;
using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>The free games of a house on the map. They are played at the map's bet, and begin with what the house adds to the reels.</summary>
public sealed class G021_SuperFreeGame : TwinFreeGame
{
    /// <summary>
    /// Shared among the 20 throws, this gives one every 3.2 / 20 = 0.16 seconds.
    /// </summary>
    private const float ShowerTime = 3.2f;
    private const float FrameTime = .4f;
    private const int Shower = 20;

    /// <summary>What the house adds is still to be shown; no reel lands before.</summary>
    public bool bNeedShowAddPumpkin;

    private readonly ArtFacts _added;
    private readonly Node _frame;
    private readonly Label _pumpkins;
    private readonly Label _heroines;

    public G021_SuperFreeGame(Node node, SlotTheme theme, G021_GameManager hub, G021_SlotMainGame game)
        : base(node, hub, game)
    {
        _added = World.Art.Facts(theme.Game);
        _frame = node.Box("added", 0, 0, 1, 1).Stands(new Place(320, 250, 640, 290), new Place(40, 500, 640, 290));
        _frame.Bar("kit/panel-nineslice", 0, 0, 640, 290);
        _frame.Text("", 320, 64, Looks.Name with { Size = 38, Edge = -1 }, fit: 520).Says("g021_added");
        _pumpkins = AddGift(theme.Own("pumpkin"), 44);
        _heroines = AddGift(theme.Own("heroine"), 320);
        _frame.Active = false;
    }

    public override bool IsSuper => true;

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G021_SoundSystem.Music.G021_BGM_SuperFreeGames);

    protected override AskingBoard StartBoard => Hub.panelManager.SuperFreeGameStart;

    protected override AskingBoard MoreBoard => Hub.panelManager.SuperFreeGameExtra;

    protected override AskingBoard TotalBoard => Hub.panelManager.SuperFreeGameCollect;

    protected override bool MayLand => !bNeedShowAddPumpkin;

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        // Raised before the map and the start board, so that the first turn finds it set; later
        // turns find it lowered and go on without a show.
        bNeedShowAddPumpkin = true;
        yield return Wait.For(Hub.mapManager.ShowMapPoint());
        yield return .5f;
        yield return Wait.For(base.ShowFreeStart());
    }

    protected override void ReelsTurn()
    {
        if (bNeedShowAddPumpkin)
        {
            // Runs beside the turning reels, which cannot land meanwhile. The show takes about 3.2
            // + 1.4 + 0.4 = 5 seconds.
            Run(WaitCheckShowAddPumpkin());
        }
    }

    /// <summary>
    /// Puts a picture 128 wide at x and the number 6 beyond it. For x = 44 the picture ends at 172
    /// and the text takes 178 to 318, just short of the second gift at 320. The label stays empty
    /// until NameGifts fills it.
    /// </summary>
    private Label AddGift(string picture, float x)
    {
        _frame.Picture(picture, x, 110, 128);
        return _frame.Text("", x + 134, 176, Looks.BigReward with { Size = 64, Edge = 11 }, Align.Left, 140);
    }

    private IEnumerator<Wait> WaitCheckShowAddPumpkin()
    {
        Wins.Sets.ForEach(set => set.ReelFaceDarkOut(FrameTime));
        Hub.soundSystem.Play(Sound.G021_SE_SFGOpening);
        yield return Wait.For(ShowStartEffect());
        // The numbers are written while the panel is still hidden, so old ones are not seen.
        NameGifts(Hub.collectBar.Road);
        _frame.Scale = Vector2.Zero;
        _frame.Active = true;
        World.Tweens.Scale(_frame, 1, FrameTime).Eased(Ease.OutBack);
        // The panel grows for 0.4 seconds and then stands for one second.
        yield return FrameTime + 1;
        World.Tweens.Scale(_frame, 0, FrameTime).OnComplete(() => _frame.Active = false);
        Wins.Sets.ForEach(set => set.ReelFaceWhiteOut(FrameTime));
        yield return FrameTime;
        // Only now may reels land, after panel and shade have had their time to go.
        bNeedShowAddPumpkin = false;
    }

    /// <summary>A point without a house leaves the numbers as they were.</summary>
    private void NameGifts(IRoad road)
    {
        // A negative index means no house; 0 is the first one and counts.
        if (road.Plan.BuildingAt(road.NewPoint) is >= 0 and var house)
        {
            _pumpkins.Text = Added("pumpkins");
            _heroines.Text = Added("heroines");
        }

        // The pattern gathers one number per house, and the index picks this house's: 12 becomes
        // "+12", without decimals and whatever the culture.
        string Added(string what) => FormattableString.Invariant($"+{_added.Numbers($"houses.*.{what}")[house]:0}");
    }

    /// <summary>Prince and mouse throw pumpkins and heroines into their reels.</summary>
    private IEnumerator<Wait> ShowStartEffect()
    {
        // Even throws are pumpkins and odd ones heroines, so each set receives ten of both.
        for (int thrown = 0; thrown < Shower; thrown++)
        {
            foreach (var set in Wins.Sets)
            {
                int symbol = thrown % 2 == 0 ? G021_GameManager.Pumpkin : G021_GameManager.Heroine;
                var frames = set.View.WinFrames;
                var cell = frames[World.Random.Range(0, frames.Length)][World.Random.Range(0, G021_GameManager.Rows)];
                Hub.flights.Send(set.View.Symbols.Pictures[symbol], set.Collector, cell, .5f, value: Hub.Labels.TextOf(symbol, ""));
            }

            yield return ShowerTime / Shower;
        }
    }
}
