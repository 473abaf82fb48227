using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G032.G032_GameManager;
using Sound = Kavora.Games.G032.G032_SoundSystem.Sound;

namespace Kavora.Games.G032;

/// <summary>The respin's board: three reels of four rows, and on every cell a prize.</summary>
public sealed class G032_WinSymbolSystemCR
{
    private const int Reels = 3;
    private const int Rows = 4;
    private const int Hidden = 2;
    private const int Empty = 0;
    private const float CellWidth = 206;
    private const float PushTime = .75f;
    private const float UPDATE_DELAY = .4f;
    private const float AmountSize = 29;

    /// <summary>A chest moves over for the prize beside it.</summary>
    private const float ChestStep = 34;
    private const float ChestStepTime = .15f;

    /// <summary>How far aside the board stands in the wide form: its right edge is that of the base reels, and the signs stand beside it.</summary>
    private const float Aside = 129;

    private static readonly Gs.ReelSymbol Nothing = new() { Id = Empty };

    private readonly ReelsView _view;
    private readonly CellFigures _figures;
    private readonly PrizeLabel[] _labels;

    /// <summary>Cells on which a coin or a chest lies.</summary>
    private readonly bool[] _taken = new bool[Reels * Rows];

    /// <summary>How high a row is, in parts of a fourth of the board.</summary>
    private float _rowHeight = 1;

    public G032_WinSymbolSystemCR(Node screen, SlotTheme theme, G032_GameManager hub)
    {
        Hub = hub;
        Node = new Node(screen, "board") { Active = false }.Fill();
        Node.OnForm(isUpright => Node.Position = new Vector2(isUpright ? 0 : Aside, 0));
        _view = ReelKit.Reels(Node, theme, Reels, Rows, Rows + 2 * Hidden, cellWidth: CellWidth);
        reelMgrCR = ReelBuilder.TextReels(_view, ReelPace.Normal with { Rest = ReelPace.Normal.First });
        foreach (var (i, reel) in reelMgrCR.m_vecReel.Index())
        {
            reel.m_iReelNum = i;
            reel.actExtra = Dress;
            reel.m_actWaitStopOver = ReelWaitStopCB;
        }

        var niches = _view.NewLayer("empty");
        niches.SiblingIndex = _view.Node.Child("window")!.SiblingIndex;
        var paw = screen.World.Art[theme.Own("carving-paw")];
        _ = new EmptyCells(niches, theme, Reels, Rows, CellAt, (reel, row) => _taken[reel * Rows + row])
        {
            Carving = screen.World.Art[theme.Own("carving-vines")],
            EmblemOf = (reel, row) => _labels![reel * Rows + row].Node.Active ? null : paw,
        };
        var cells = _view.NewLayer("prizes");
        _figures = new CellFigures(_view);
        var places = Enumerable.Range(0, Reels * Rows).Select(cell => (Reel: cell / Rows, Row: cell % Rows)).ToList();
        _labels = [.. places.Select(place => new PrizeLabel(_view.OnCell(cells, place.Reel, place.Row), _view.Symbols, hub))];
    }

    private G032_GameManager Hub { get; }

    public Node Node { get; }

    public Text_ReelMgr reelMgrCR { get; }

    private Gs.G032Titanex Titanex => Hub.gameData.extraInfo.Titanex;

    public void SetResults(Gs.ReelScreenTable table) => reelMgrCR.SetResults(Padded(table));

    /// <summary>
    /// Puts the board up as the coins that have won it stood on the reels, three rows high; or whole, as it stands after the last reply.
    /// </summary>
    public void PutUp(bool bImmediately)
    {
        var data = Hub.gameData;
        reelMgrCR.SetTapes(data.nextReelTapeTable);
        reelMgrCR.SetFaces(Padded(data.currentScreenScoreTable!));
        _rowHeight = bImmediately ? 1 : Rows / (Rows - 1f);
        Array.Clear(_taken);
        var prizes = (bImmediately ? data.currentScreenTable : data.currentScreenScoreTable)!.Screens.SelectMany(reel => reel.Symbols);
        foreach (var (label, prize) in _labels.Zip(prizes))
        {
            label.Show(prize);
            label.Node.Active = bImmediately;
        }

        float height = (Node.World.Screen.Upright ? _view.Upright : _view.Wide).Reels.H;
        foreach (var hit in Titanex.HitSymbol)
        {
            if (bImmediately)
            {
                TakeAway(hit);
                LabelOf(hit).Node.Active = true;
                continue;
            }

            _taken[CellOf(hit)] = true;
            var place = _figures.CellAt(hit.Point.X, hit.Point.Y);
            _figures.PlayOnce(hit.Point.X, hit.Point.Y, SymbolMotions.Land);
            place.Shift = new Vector2(0, height * (hit.Point.Y + .5f) * (1f / Rows - 1f / (Rows - 1)));
            place.Stretch = new Vector2(Rows / (Rows - 1f));
        }
    }

    /// <summary>The reels make room for a fourth row, and the coins ride up with them.</summary>
    public void ShowReelUpReel()
    {
        Hub.soundSystem.Play(Sound.G032_SE_CoinsRespin_ReelPush);
        foreach (var hit in Titanex.HitSymbol)
        {
            var place = _figures.CellAt(hit.Point.X, hit.Point.Y);
            Node.World.Tweens.Shift(place, Vector2.Zero, PushTime).Eased(Ease.Linear);
            Node.World.Tweens.Stretch(place, Vector2.One, PushTime).Eased(Ease.Linear);
        }

        Node.World.Tweens.To(() => _rowHeight, height => _rowHeight = height, 1, PushTime, Node).Eased(Ease.Linear);
    }

    /// <summary>Cell after cell shows its prize; coins bear theirs already.</summary>
    public IEnumerator<Wait> ShowWinCoins()
    {
        foreach (var label in _labels.Except(Titanex.HitSymbol.Select(LabelOf)))
        {
            label.Node.PopIn();
            yield return Wait.Frame;
        }
    }

    /// <summary>A coin or a chest takes the prize of its cell; the answer is what flies off, from where, and what stands on it.</summary>
    public (Picture Picture, Node From, string Amount) Collect(Gs.G032Symbol hit)
    {
        _figures.PlayOnce(hit.Point.X, hit.Point.Y, SymbolMotions.Fire);
        LabelOf(hit).Mark.Play();
        var face = FaceOf(hit);
        return (face.Symbol.Picture, _figures.CellAt(hit.Point.X, hit.Point.Y), face.Written);
    }

    public void TakeAway(Gs.G032Symbol hit)
    {
        FaceOf(hit).Symbol.Enabled = FaceOf(hit).Value.Enabled = false;
        LabelOf(hit).Node.Active = _taken[CellOf(hit)] = false;
    }

    /// <summary>The cells whose prizes were collected get new ones.</summary>
    public IEnumerator<Wait> UpdateWinCoins()
    {
        foreach (var hit in Titanex.HitSymbol)
        {
            LabelOf(hit).Mark.Play();
        }

        if (Titanex.HitSymbol.Count > 0)
        {
            Hub.soundSystem.Play(Sound.G032_G023_SE_MapUnlock);
        }

        yield return UPDATE_DELAY;
        foreach (var hit in Titanex.HitSymbol)
        {
            _figures.CellAt(hit.Point.X, hit.Point.Y).Shift = Vector2.Zero;
            LabelOf(hit).Show(Hub.gameData.currentScreenTable!.Screens[hit.Point.X].Symbols[hit.Point.Y]);
            LabelOf(hit).Node.PopIn();
        }
    }

    public void WinSymbolInit() => _figures.Stop();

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

    private static int CellOf(Gs.G032Symbol hit) => hit.Point.X * Rows + hit.Point.Y;

    private PrizeLabel LabelOf(Gs.G032Symbol hit) => _labels[CellOf(hit)];

    private Place CellAt(int reel, int row)
    {
        var cell = _view.CellAt(reel, row);
        return cell with { Y = cell.Y * _rowHeight, Height = cell.Height * _rowHeight };
    }

    private FaceView FaceOf(Gs.G032Symbol hit) => _view.FaceAt(hit.Point.X, hit.Point.Y);

    /// <summary>A coin that has landed shows the prize of its cell; one that passes has none yet.</summary>
    private void Dress(Text_ReelFace face, Gs.ReelSymbol symbol, int place)
    {
        face.m_spSymbol.Enabled = symbol.Id != Empty;
        bool hasPrize = symbol.Id == FEATURE_C3_ID && symbol.ExtraInfo.Length > 0;
        face.m_txtShowString!.Enabled = hasPrize;
        face.m_txtShowString.Text = "";
        if (!hasPrize)
        {
            return;
        }

        int shown = JackpotOf(symbol) is >= 0 and var jackpot ? FirstJackpotPicture + jackpot : FEATURE_C3_ID;
        face.m_spSymbol.Picture = _view.Symbols.Pictures[shown];
        face.m_txtShowString.Text = Hub.Coins.TextOf(shown, symbol.ExtraInfo);
        face.m_txtShowString.Look = face.m_txtShowString.Look with { Size = AmountSize };
        face.m_txtShowString.Node.SizeDelta = new Vector2(100, 2 * AmountSize);
    }

    private void ReelWaitStopCB(int reel)
    {
        var landed = Titanex.HitSymbol.Where(hit => hit.Point.X == reel).ToList();
        foreach (var hit in landed)
        {
            _taken[CellOf(hit)] = true;
            _figures.PlayOnce(reel, hit.Point.Y, SymbolMotions.Land);
            if (hit.ID == FEATURE_S1_ID)
            {
                LabelOf(hit).StepAside();
                Node.World.Tweens.Shift(_figures.CellAt(reel, hit.Point.Y), new Vector2(-ChestStep, 0), ChestStepTime);
            }
            else
            {
                LabelOf(hit).Node.Active = false;
            }
        }

        // Those that the player has stopped are heard with the last.
        bool isStopped = Hub.slotCoinsRespinGame.Loop.IsStopped && reel >= reelMgrCR.iStopFinishReel;
        int first = !isStopped ? reel : reel == Reels - 1 ? reelMgrCR.iStopFinishReel : Reels;
        if (Titanex.HitSymbol.Any(hit => hit.Point.X >= first && hit.Point.X <= reel))
        {
            Hub.soundSystem.Play(Sound.G032_G011_SE_FeatureC2);
        }
        else
        {
            Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }
}
