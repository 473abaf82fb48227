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
    private const float fWaitSendNextTime = .25f;

    private readonly G020_GameManager _hub;
    private readonly SymbolSet _symbols;
    private readonly Node goMoveGroup;
    private readonly G020_DeSymObj[] listDeSymObj;
    private readonly Node _sign;
    private readonly Node _plate;
    private readonly Image[] _removed;

    /// <summary>The gifts that were opened, in their order.</summary>
    private readonly List<int> listClickPos = [];

    private bool _isResumed;

    public G020_DeSymGame(Node node, G020_GameManager hub)
        : base(node)
    {
        _hub = hub;
        _symbols = hub.Stage.View.Symbols;
        _sign = hub.Stage.Beside.Box("removed", 0, 0, 160, 200).Stands(new Place(10, 170, 160, 200), new Place(8, 366, 160, 200, .72f));
        _plate = _sign.Bar("kit/row-dark", 0, 0, 160, 200).Node;
        _sign.Text("", 80, 24, new TextLook(26, Face.Gold, 4), fit: 140).Says("g020_removed");
        _removed = [.. Enumerable.Range(0, MostGifts).Select(i =>
            new FittedImage(_sign.Box("symbol", 20 + i % 2 * 64, 42 + i / 2 * 50, 56, 50), _symbols.Pictures[0]))];
        _sign.Active = false;

        var place = hub.Stage.PlaceOf(SlotStage.Pick);
        place.GroupAt("title").Text("", 0, 0, new TextLook(46, Face.Gold, 7), fit: 520).Says("g020_open_gifts");
        place.GroupAt("hint").Text("", 0, 0, new TextLook(28, Edge: 5), fit: 520).Says("g020_gifts_remove");
        goMoveGroup = place.GroupAt("gifts");
        listDeSymObj = [.. Enumerable.Range(0, MostGifts).Select(i =>
            new G020_DeSymObj(new Node(goMoveGroup, "gift"), hub.Stage.Theme, () => Btn_DeSymObj(i)))];
        goMoveGroup.Active = false;
    }

    protected override G020_SlotMainGame Game => (G020_SlotMainGame)base.Game;

    private Gs.G020NextDeSymbolInfo Info => _hub.gameData.extraInfo.NextDesymbolInfo;

    private int Count => Info.TotalDesymbolIdList.Count;

    public void Btn_DeSymObj(int iPos)
    {
        listDeSymObj[iPos].ShowResult(_symbols.Pictures[Info.TotalDesymbolIdList[listClickPos.Count]], isAtOnce: false);
        listClickPos.Add(iPos);
        _hub.soundSystem.Play(Sound.G020_SE_FreeGame_BoxOpen);
    }

    /// <summary>The sign that tells during the free games what is missing from their reels.</summary>
    public void ShowRemoved(bool isSeen)
    {
        _sign.Active = isSeen && Count > 0;
        _plate.At(0, 0, 160, 50 + (Count + 1) / 2 * 50);
        for (int i = 0; _sign.Active && i < MostGifts; i++)
        {
            _removed[i].Enabled = i < Count;
            _removed[i].Picture = _symbols.Pictures[Info.TotalDesymbolIdList[Math.Min(i, Count - 1)]];
        }
    }

    /// <summary>Who is told of the free games finds the gifts on the way there.</summary>
    protected override IEnumerator<Wait> Intro() => Game.FreeGames.Enter();

    protected override void Restore()
    {
        Game.FreeGames.FreeRecoverUiSet();
        listClickPos.AddRange(Info.ClientClickedPosList);
        _isResumed = true;
    }

    /// <summary>Lays the gifts out, those that are open already too, and ends when the server knows of all.</summary>
    protected override IEnumerator<Wait> Play()
    {
        int sent = listClickPos.Count;
        yield return Wait.For(WaitStart());
        var shaking = Repeat(0, ShakesEvery, GiftShakeCheck);
        while (Data.nextGameType == Gs.EnumGameType.GameNextDeSymbol)
        {
            // What is opened while a request is out goes together with the next one.
            yield return Wait.Until(() => listClickPos.Count > sent);
            sent = listClickPos.Count;
            _hub.gameNetwork.SendSpinRequestForDeSymGame(listClickPos);
            yield return Reply();
            yield return fWaitSendNextTime;
        }

        shaking.Stop();
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return 2;
        yield return Wait.For(Game.FreeGames.GoOn());
        goMoveGroup.Active = _isResumed = false;
        listClickPos.Clear();
    }

    protected override void HandBack() => Game.SpinFreeGames();

    private IEnumerator<Wait> WaitStart()
    {
        goMoveGroup.Active = true;
        foreach (var (i, gift) in listDeSymObj.Index())
        {
            gift.Init(i < Count);
        }

        var opened = OpenedPlaces();
        foreach (var (found, place) in opened.Index())
        {
            listDeSymObj[place].ShowResult(_symbols.Pictures[Info.TotalDesymbolIdList[found]], isAtOnce: true);
        }

        if (_isResumed)
        {
            _hub.soundSystem.Keep(_hub.FreeMusic);
            Spread(0);
        }
        else
        {
            goMoveGroup.Shift = new Vector2(0, SlideWay);
            World.Tweens.Shift(goMoveGroup, Vector2.Zero, SlideTime);
            _hub.soundSystem.Play(Sound.G020_SE_FreeGame_TableON);
            yield return SlideTime;
            _hub.soundSystem.Keep(_hub.FreeMusic);
            yield return .2f;
            _hub.soundSystem.Play(Sound.G020_SE_FreeGame_BoxSplit);
            Spread(SlideTime);
            yield return (Count - 1) / 2f * SlideTime;
        }

        foreach (int closed in Enumerable.Range(0, Count).Except(opened))
        {
            listDeSymObj[closed].btnObj.Interactable = true;
        }
    }

    /// <summary>A record with a place that is none, or with one twice, stands for the first gifts.</summary>
    private List<int> OpenedPlaces()
    {
        if (listClickPos.Intersect(Enumerable.Range(0, Count)).Count() == listClickPos.Count)
        {
            return listClickPos;
        }

        World.Log.Info("DeSymGameRecover 使用防呆設定", this);
        return [.. Enumerable.Range(0, Math.Min(Count, listClickPos.Count))];
    }

    private void Spread(float secondsAPlace)
    {
        for (int i = 0; i < Count; i++)
        {
            float fromMiddle = i - (Count - 1) / 2f;
            World.Tweens.Shift(listDeSymObj[i].Node, new Vector2(fromMiddle * Pitch, 0), Math.Abs(fromMiddle) * secondsAPlace);
        }
    }

    private void GiftShakeCheck()
    {
        var closed = Array.FindAll(listDeSymObj, gift => gift.btnObj.CanClick);
        if (closed.Length > 0)
        {
            closed[World.Random.Range(0, closed.Length)].Shake();
        }
    }
}
