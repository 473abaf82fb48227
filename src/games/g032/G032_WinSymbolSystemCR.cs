using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G032.G032_GameManager;
using Sound = Kavora.Games.G032.G032_SoundSystem.Sound;

namespace Kavora.Games.G032;

/// <summary>The respin's board: three reels of four rows, and over them a prize on every cell.</summary>
public sealed class G032_WinSymbolSystemCR
{
    private const int Reels = 3;
    private const int Rows = 4;
    private const int Hidden = 2;
    private const int Empty = 0;
    private const float CellWidth = 172;
    private const float PushTime = .75f;
    private const float UPDATE_DELAY = .4f;

    /// <summary>In the wide form it stands where the last three reels do.</summary>
    private const float Aside = 180;

    private static readonly Color Faint = Color.Hex(0xC890E0, .2f);
    private static readonly Gs.ReelSymbol Nothing = new() { Id = Empty };

    private readonly G032_GameManager g032_GameManager;
    private readonly ReelsView _view;
    private readonly CellFigures _figures;
    private readonly PrizeLabel[] _labels;
    private readonly Node _shutter;

    public G032_WinSymbolSystemCR(Node screen, SlotTheme theme, G032_GameManager hub)
    {
        g032_GameManager = hub;
        Node = new Node(screen, "board").Fill();
        Node.OnForm(isUpright => Node.Position = new Vector2(isUpright ? 0 : Aside, 0));
        _view = ReelKit.Reels(Node, theme, Reels, Rows, Rows + 2 * Hidden, cellWidth: CellWidth);
        reelMgrCR = ReelBuilder.TextReels(_view);
        reelMgrCR.m_vecReel[0].m_reelData.m_vecReelSprite[Empty] = _view.Symbols.Pictures[FEATURE_C3_ID];
        foreach (var (i, reel) in reelMgrCR.m_vecReel.Index())
        {
            reel.m_iReelNum = i;
            reel.actExtra = (face, symbol, _) => face.m_spSymbol.Color = symbol.Id == Empty ? Faint : Color.White;
            reel.m_actStopOver = ReelWaitStopCB;
        }

        _figures = new CellFigures(_view);
        var layer = _view.NewLayer("prizes");
        _labels = [.. Enumerable.Range(0, Reels * Rows).Select(cell => new PrizeLabel(_view.OnCell(layer, cell / Rows, cell % Rows), _view.Symbols))];
        _shutter = BarKit.Field(layer, 0, 0, 1, 1).Stands(TopRow(_view.Wide), TopRow(_view.Upright));
        _shutter.TextInside("", new TextLook(54, Face.Gold, 9), 30).Says("g032_respin");
    }

    public Node Node { get; }

    public Text_ReelMgr reelMgrCR { get; }

    private Gs.G032Titanex Titanex => g032_GameManager.gameData.extraInfo.Titanex;

    public void SetResults(Gs.ReelScreenTable table) => reelMgrCR.SetResults(Padded(table));

    /// <summary>With its top row shut and no prizes yet, or whole as it stands after the last reply.</summary>
    public void PutUp(bool bImmediately)
    {
        var data = g032_GameManager.gameData;
        Node.Active = true;
        reelMgrCR.SetTapes(data.nextReelTapeTable);
        reelMgrCR.SetFaces(Padded(data.currentScreenScoreTable!));
        _shutter.Calm();
        _shutter.Active = !bImmediately;
        var prizes = (bImmediately ? data.currentScreenTable : data.currentScreenScoreTable)!.Screens.SelectMany(reel => reel.Symbols);
        foreach (var (label, prize) in _labels.Zip(prizes))
        {
            label.Show(prize);
            label.Node.Active = bImmediately;
        }
    }

    public void ShowReelUpReel()
    {
        g032_GameManager.soundSystem.Play(Sound.G032_SE_CoinsRespin_ReelPush);
        Node.World.Tweens.Stretch(_shutter, new Vector2(1, 0), PushTime).Eased(Ease.InBack).OnComplete(() => _shutter.Active = false);
    }

    public IEnumerator<Wait> ShowWinCoins()
    {
        foreach (var label in _labels)
        {
            label.Node.PopIn();
            yield return GameWait.Seconds(.04f);
        }
    }

    /// <summary>A coin or a chest takes the prize of its cell; the answer is what flies off, and from where.</summary>
    public (Picture Picture, Node From) Collect(Gs.G032Symbol hit, int jackpot)
    {
        _figures.PlayOnce(hit.Point.X, hit.Point.Y, SymbolMotions.Fire);
        LabelOf(hit).Node.Bump(1.5f);
        return (_view.Symbols.Pictures[jackpot >= 0 ? FirstJackpotPicture + jackpot : hit.ID], _figures.PlaceOf(hit.Point.X, hit.Point.Y));
    }

    public void TakeAway(Gs.G032Symbol hit) => LabelOf(hit).Node.Active = false;

    /// <summary>The cells whose prizes were collected get new ones.</summary>
    public IEnumerator<Wait> UpdateWinCoins()
    {
        foreach (var hit in Titanex.HitSymbol)
        {
            LabelOf(hit).Mark.Play();
            g032_GameManager.soundSystem.Play(Sound.G032_G023_SE_MapUnlock);
        }

        yield return GameWait.Seconds(UPDATE_DELAY);
        foreach (var hit in Titanex.HitSymbol)
        {
            LabelOf(hit).Show(g032_GameManager.gameData.currentScreenTable!.Screens[hit.Point.X].Symbols[hit.Point.Y]);
            LabelOf(hit).Node.PopIn();
        }
    }

    public void WinSymbolInit() => _figures.Stop();

    private static Place TopRow(ReelForm form) => new(0, 0, form.Reels.W, form.CellHeight);

    /// <summary>The server tells the visible cells alone, and an empty one as -1.</summary>
    private static Gs.ReelScreenTable Padded(Gs.ReelScreenTable table) => new()
    {
        Screens =
        {
            table.Screens.Select(reel => new Gs.ReelScreen
            {
                Symbols = { Enumerable.Range(-Hidden, Rows + 2 * Hidden).Select(row => reel.Symbols.ElementAtOrDefault(row) is { Id: > Empty } symbol ? symbol : Nothing) },
            }),
        },
    };

    private PrizeLabel LabelOf(Gs.G032Symbol hit) => _labels[hit.Point.X * Rows + hit.Point.Y];

    private void ReelWaitStopCB(int reel)
    {
        var landed = Titanex.HitSymbol.Where(hit => hit.Point.X == reel).ToList();
        landed.ForEach(hit => _figures.PlayOnce(reel, hit.Point.Y, SymbolMotions.Land));
        if (landed.Count > 0)
        {
            g032_GameManager.soundSystem.Play(Sound.G032_G011_SE_FeatureC2);
        }
        else
        {
            g032_GameManager.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }
}
