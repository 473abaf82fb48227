/*
 * Lets the player open gifts before the free games and tells the server which. Intro leads in, or
 * Restore sets the stage from the record; Play lays the gifts out and sends the opened places
 * until the replies no longer name GameNextDeSymbol; Collect hides the change to the reels behind
 * a flood of light, and HandBack starts the games. All of it leans on _listClickPos: a press adds
 * to it, its length picks the next symbol and tells Play that there is something to send, and
 * Collect empties it.
 */
using System.Numerics;
using Sound = Kavora.Games.G020.G020_SoundSystem.Sound;

namespace Kavora.Games.G020;

/// <summary>The gifts before free games. Whichever is opened shows the next of the symbols that the server has taken off the reels.</summary>
public sealed class G020_DeSymGame : SlotFeature
{
    private const int MostGifts = 5;
    private const float Pitch = 172;
    private const float SlideTime = .5f;
    private const float SlideWay = 460;
    private const float ShakesEvery = 3;
    private const float WaitSendNextTime = .25f;
    private const float LightTime = .8f;
    private const float FloodTime = .3f;

    private readonly G020_GameManager _hub;
    private readonly House _house;
    private readonly SymbolSet _symbols;
    private readonly Node _goMoveGroup;
    private readonly G020_DeSymObj[] _listDeSymObj;
    private readonly Node _sign;
    private readonly Node _plate;
    private readonly Image[] _removed;

    /// <summary>The light that fills the screen when the tree is lit. The house of the gifts goes in it.</summary>
    private readonly Node _flood;

    /// <summary>The gifts that were opened, in their order.</summary>
    private readonly List<int> _listClickPos = [];

    public G020_DeSymGame(Node node, G020_GameManager hub)
        : base(node)
    {
        _hub = hub;
        _symbols = hub.Stage.View.Symbols;
        _sign = hub.Stage.Beside.Box("removed", 0, 0, 160, 200).Stands(new Place(10, 170, 160, 200), new Place(8, 366, 160, 200, .72f));
        _plate = BarKit.Field(_sign, 0, 0, 160, 200);
        _sign.Text("", 80, 24, new TextLook(26, Face.Gold, 4), fit: 140).Says("g020_removed");
        _removed = [.. Enumerable.Range(0, MostGifts).Select(i =>
            new FittedImage(new Node(_sign, "symbol"), _symbols.Pictures[0]))];
        _sign.Active = false;
        _flood = new Node(Node, "flood") { Window = WindowFit.Covers, Active = false }.Fill();
        _ = new Image(_flood, World.Art.White) { Color = Color.Hex(0xFFFBD0) };

        var house = _house = hub.Stage.HouseOf(SlotStage.Pick);
        house.GroupAt("title").Text("", 0, 0, new TextLook(46, Face.Gold, 7), fit: 520).Says("g020_open_gifts");
        house.GroupAt("hint").Text("", 0, 0, new TextLook(28, Edge: 5), fit: 520).Says("g020_gifts_remove");
        _goMoveGroup = house.GroupAt("gifts");
        _listDeSymObj = [.. Enumerable.Range(0, MostGifts).Select(i =>
            new G020_DeSymObj(new Node(_goMoveGroup, "gift"), hub.Stage.Theme, () => Btn_DeSymObj(i)))];
        _goMoveGroup.Active = false;
    }

    protected override G020_SlotMainGame Game => (G020_SlotMainGame)base.Game;

    private Gs.G020NextDeSymbolInfo Info => _hub.gameData.extraInfo.NextDesymbolInfo;

    /// <summary>
    /// One gift lies out for each symbol. It must not be more than MostGifts, because WaitStart and
    /// Spread use it to index _listDeSymObj.
    /// </summary>
    private int Count => Info.TotalDesymbolIdList.Count;

    public void Btn_DeSymObj(int iPos)
    {
        // Read before the place is added, so the length is the index of the next symbol. With two
        // gifts open, a press on any third one shows entry 2 of the list.
        int symbol = Info.TotalDesymbolIdList[_listClickPos.Count];
        _listClickPos.Add(iPos);
        _listDeSymObj[iPos].ShowResult(_symbols.Pictures[symbol], isAtOnce: false);
        _hub.soundSystem.Play(Sound.G020_SE_FreeGame_BoxOpen);
    }

    /// <summary>The sign that tells during the free games what is missing from their reels.</summary>
    public void ShowRemoved(bool isSeen)
    {
        const int InRow = 3;
        _sign.Active = isSeen && Count > 0;
        // Rounds up to whole rows of three: 4 symbols take (4 + 2) / 3 = 2 rows, and the plate is
        // 150 high.
        _plate.At(0, 0, 160, 50 + (Count + InRow - 1) / InRow * 50);
        // The sign is active only when Count is above 0, which keeps Count - 1 below from becoming
        // -1.
        for (int i = 0; _sign.Active && i < MostGifts; i++)
        {
            _removed[i].Enabled = i < Count;
            // Centres the columns on x = 80: three start at 8, 56 and 104, two at 32 and 80.
            _removed[i].Node.At(80 + (i % InRow - Math.Min(Count, InRow) / 2f) * 48, 42 + i / InRow * 50, 48, 50);
            _removed[i].Picture = _symbols.Pictures[Info.TotalDesymbolIdList[Math.Min(i, Count - 1)]];
        }
    }

    /// <summary>Who is told of the free games finds the gifts on the way there.</summary>
    protected override IEnumerator<Wait> Intro() => Game.FreeGames.Enter();

    protected override void Restore()
    {
        Game.FreeGames.ReturnToStage();
        _listClickPos.AddRange(Info.ClientClickedPosList);
    }

    /// <summary>Lays the gifts out, those that are open already too, and ends when the server knows of all.</summary>
    protected override IEnumerator<Wait> Play()
    {
        // Places that came from the record count as sent, so only a new press leads to a request.
        int sent = _listClickPos.Count;
        yield return Wait.For(WaitStart());
        var shaking = Repeat(0, ShakesEvery, GiftShakeCheck);
        while (Data.nextGameType == Gs.EnumGameType.GameNextDeSymbol)
        {
            // What is opened while a request is out goes together with the next one.
            yield return Wait.Until(() => _listClickPos.Count > sent);
            sent = _listClickPos.Count;
            _hub.gameNetwork.SendSpinRequestForDeSymGame(_listClickPos, sent);
            yield return Reply();
            yield return Data.nextGameType == Gs.EnumGameType.GameNextDeSymbol ? WaitSendNextTime : 0;
        }

        shaking.Stop();
    }

    protected override IEnumerator<Wait> Collect()
    {
        // The house depends on nextGameType, which is no longer GameNextDeSymbol once Play has
        // ended; before that, this would be the house of the gifts.
        var reels = Game.FreeGames.House;
        reels.Wake();
        yield return .9f;
        LightTree();
        yield return LightTime;
        (_flood.Active, _flood.Alpha) = (true, 0);
        World.Tweens.Fade(_flood, 1, FloodTime);
        yield return FloodTime;
        // The light is full by now, so the wait for the house and the change of stage stay unseen.
        yield return Wait.Until(() => reels.IsReady);
        Game.FreeGames.GoOn();
        reels.Rest();
        // The fade is not waited for, so the free games can begin beneath it.
        World.Tweens.Fade(_flood, 0, FloodTime).OnComplete(() => _flood.Active = false);
        _goMoveGroup.Active = false;
        // A place left here would make the next round start further on in its symbols and take
        // that place for opened.
        _listClickPos.Clear();
    }

    protected override void HandBack() => Game.SpinFreeGames();

    private IEnumerator<Wait> WaitStart()
    {
        _goMoveGroup.Active = true;
        foreach (var (i, gift) in _listDeSymObj.Index())
        {
            gift.Init(i < Count);
        }

        var opened = OpenedPlaces();
        foreach (var (found, place) in opened.Index())
        {
            // The order of opening picks the symbol and the place picks the gift: [3, 0] puts the
            // first symbol on gift 3 and the second on gift 0.
            _listDeSymObj[place].ShowResult(_symbols.Pictures[Info.TotalDesymbolIdList[found]], isAtOnce: true);
        }

        if (HasReturned)
        {
            _hub.soundSystem.KeepPlaying(G020_SoundSystem.Music.G020_BGM_FreeGame);
            Spread(0);
        }
        else
        {
            _goMoveGroup.Shift = new Vector2(0, SlideWay);
            World.Tweens.Shift(_goMoveGroup, Vector2.Zero, SlideTime);
            _hub.soundSystem.Play(Sound.G020_SE_FreeGame_TableON);
            yield return SlideTime;
            _hub.soundSystem.KeepPlaying(G020_SoundSystem.Music.G020_BGM_FreeGame);
            yield return .2f;
            _hub.soundSystem.Play(Sound.G020_SE_FreeGame_BoxSplit);
            Spread(SlideTime);
            // As long as the outermost gift needs in Spread: with 5 gifts, 2 places of .5 s each.
            yield return (Count - 1) / 2f * SlideTime;
        }

        // Closed gifts take presses only from here on, when they have reached their places.
        foreach (int closed in Enumerable.Range(0, Count).Except(opened))
        {
            _listDeSymObj[closed].btnObj.Interactable = true;
        }
    }

    /// <summary>A record with a place that is none, or with one twice, stands for the first gifts.</summary>
    private List<int> OpenedPlaces()
    {
        // Intersect drops doubles and places out of range. With Count 5, [1, 1] leaves one and [7]
        // none, so neither matches its own length; [1, 1] is then shown as gifts 0 and 1.
        if (_listClickPos.Intersect(Enumerable.Range(0, Count)).Count() == _listClickPos.Count)
        {
            return _listClickPos;
        }

        World.Log.Warning("DeSymGameRecover 使用防呆設定", this);
        return [.. Enumerable.Range(0, Math.Min(Count, _listClickPos.Count))];
    }

    private void Spread(float secondsAPlace)
    {
        for (int i = 0; i < Count; i++)
        {
            // Counted from the middle, so 4 gifts stand at -1.5, -.5, .5 and 1.5 times Pitch. Time
            // grows with distance, which gives all the same speed.
            float fromMiddle = i - (Count - 1) / 2f;
            World.Tweens.Shift(_listDeSymObj[i].Node, new Vector2(fromMiddle * Pitch, 0), Math.Abs(fromMiddle) * secondsAPlace);
        }
    }

    /// <summary>All lamps of the tree wake, from the lowest boughs to the top.</summary>
    private void LightTree()
    {
        foreach (var tree in _house.Pieces(World.Screen.Upright, "back", "back-up"))
        {
            // The light fades over a quarter of its own height, at its foot below the tree.
            float height = tree.Size.Y;
            var foot = new Vector2(.5f, 0);
            // The mask starts half a tree high with its top at the tree's foot, so nothing is lit
            // yet.
            var light = new Node(tree, "light") { AnchorMin = Vector2.Zero, AnchorMax = Vector2.UnitX, Pivot = foot, Y = -height / 2, SizeDelta = new Vector2(0, height / 2) };
            _ = new SoftMask(light) { Softness = new Vector2(0, .25f) };
            // Hangs from the foot of the mask, half a tree up, and so stays exactly over the tree
            // while the mask grows.
            var whole = new Node(light, "whole") { AnchorMin = Vector2.Zero, AnchorMax = Vector2.UnitX, Pivot = foot, Y = height / 2, SizeDelta = new Vector2(0, height) };
            _ = new Image(whole, tree.FindAll<Image>().First().Picture) { Blend = Blend.Add };
            // At twice the tree's height each soft edge is half a tree long. Both then lie outside
            // the tree, which is fully lit.
            World.Tweens.To(() => light.SizeDelta, size => light.SizeDelta = size, new Vector2(0, 2 * height), LightTime, light);
            World.Tweens.Fade(whole, 0, LightTime).After(LightTime).OnComplete(light.Destroy);
            tree.Bump(1.03f, LightTime);
        }
    }

    private void GiftShakeCheck()
    {
        // Can be empty, for instance while the reply to the last gift is awaited.
        var closed = Array.FindAll(_listDeSymObj, gift => gift.btnObj.CanClick);
        if (closed.Length > 0)
        {
            closed[World.Random.Range(0, closed.Length)].Shake();
        }
    }
}
