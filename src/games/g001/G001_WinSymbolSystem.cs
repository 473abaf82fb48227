using System.Numerics;

namespace Kavora.Games.G001;

/// <summary>Shows what the main reels won and what landed on them.</summary>
public sealed class G001_WinSymbolSystem(Node node) : IWinSymbolSystemBase(node)
{
    private const float PulseTime = .4f;
    private const string Trigger = "03";

    public float HIDE_TIME = .5f;
    public float SHOW_TIME = 1.2f;

    public List<IWinReel_Text> vecWinReelPosition = [];

    /// <summary>By reel and row: what plays on a cell when a pig lands.</summary>
    public List<SymbolFigure> objStopSymbol = [];
    public List<G001_PigAni> vecPigAni = [];
    public List<G001_CoinCollectAni> vecCoinCollectAni = [];
    public List<Node> vecSpAniWinFrame = [];

    [Scene]
    public Node tfCoinCollectTarget = null!;

    /// <summary>The winning symbol of the jackpot reel and its name.</summary>
    [Scene]
    public Image sprFlashWinMoneySym = null!;

    [Scene]
    public EasingScale esFlashWinMoneySym = null!;

    [Scene]
    public Image sprFlashWinSymName = null!;

    [Scene]
    public EasingScale esFlashWinSymName = null!;

    [Scene]
    public Node objFlashWinFire = null!;

    [Scene]
    public Node objFlashWinSymNameEft = null!;

    /// <summary>Pieces of the frame round a reel in suspense: reel n takes pieces n and n + 1.</summary>
    public List<Node> listAniFocusFrame = [];

    [Scene]
    public Node objAniFocusFrame_FastJp = null!;

    [Scene]
    public EasingTimer etWaitTime = null!;

    private G001_GameManager Hub => G001_GameManager.Instance;

    public override void ShowWinSymbol()
    {
        base.ShowWinSymbol();
        ShowWinLoop();
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        etWaitTime.Cancel();
        ClearWins();
        objStopSymbol.ForEach(figure => figure.Hide());
        vecPigAni.ForEach(pig => pig.Init());
        ShowJackpotSymbol(false);
        esFlashWinMoneySym.Cancel();
        esFlashWinSymName.Cancel();
    }

    public override void ShowWinLoop()
    {
        etWaitTime.SetInformationWithCallback(HIDE_TIME, true, false, WaitShowWinLoop);
        SetWinFace();
        ClearWins();
        foreach (var point in showWinFace!.Points)
        {
            var cell = vecWinReelPosition[point.X].vecWinFace[point.Y];
            int symbol = cell.reelFace!.m_iReelFaceSymbol;
            cell.ShowWin(Hub.spriteStore.vecSymbolSkeletonData[symbol], Hub.spriteStore.vecSymbolAnimatorController[symbol]);
            vecSpAniWinFrame[point.X * G001_SlotMainGame.Rows + point.Y].Active = true;
        }
    }

    public void ShowFocusFrame(int rFocusReelID) => SwitchFocus(rFocusReelID, true);

    public void CloseFocusFrame(int rFocusReelID) => SwitchFocus(rFocusReelID, false);

    public void ShowJackpotFocusFrame() => objAniFocusFrame_FastJp.Active = true;

    public void CloseJackpotFocusFrame() => objAniFocusFrame_FastJp.Active = false;

    /// <summary>The jackpot symbol and its name pulse until the next reset.</summary>
    public void ShowFlashJpWinSymFaceAni()
    {
        ShowJackpotSymbol(true);
        Pulse(esFlashWinMoneySym, EaseType.Linear);
        Pulse(esFlashWinSymName, EaseType.EaseOutSine);
    }

    /// <summary>The pigs that won the free game dance.</summary>
    public void ShowFreeCoinAni()
    {
        foreach (var point in showWinFace!.Points)
        {
            var face = vecWinReelPosition[point.X].vecWinFace[point.Y].reelFace!;
            var figure = objStopSymbol[point.X * G001_SlotMainGame.Rows + point.Y];
            figure.Take(Hub.spriteStore.vecSymbolSkeletonData[G001_SlotMainGame.Pig], Hub.spriteStore.vecSymbolAnimatorController[G001_SlotMainGame.Pig], face.m_txtShowString!.Text);
            figure.Play(Trigger);
        }
    }

    /// <summary>Each visible pig sends a coin to the meter; the first one to arrive moves it.</summary>
    public bool ShowFreeCoinCollectAni()
    {
        bool any = false;
        for (int reel = 0; reel < vecWinReelPosition.Count; reel++)
        {
            var cells = vecWinReelPosition[reel].vecWinFace;
            for (int row = 0; row < cells.Count; row++)
            {
                if (cells[row].reelFace!.m_iReelFaceSymbol == G001_SlotMainGame.Pig)
                {
                    var coin = vecCoinCollectAni[reel * G001_SlotMainGame.Rows + row];
                    coin.bShowBarMove = !any;
                    coin.Node.Active = true;
                    any = true;
                }
            }
        }

        return any;
    }

    protected override void OnFirstFrame()
    {
        slotGameManager = Hub;
        listAniFocusFrame.ForEach(piece => piece.Active = false);
        objAniFocusFrame_FastJp.Active = false;
        WinSymbolInit();
    }

    private static void Pulse(EasingScale scale, EaseType ease)
    {
        var large = new Vector3(1.2f, 1.2f, 1);
        scale.vecObjEasing = [new EasingVector3(), new EasingVector3()];
        scale.SetInformation(0, PulseTime, Vector3.One, large, true, true, ease, ease);
        scale.SetInformation(1, PulseTime, large, Vector3.One, true, true, ease, ease);
    }

    private void WaitShowWinLoop()
    {
        if (bShowAllWin)
        {
            bShowAllWin = false;
        }
        else
        {
            iShowCount++;
        }

        if (iShowCount == slotGameManager.slotGameData.vecWinFacePos.Count)
        {
            bShowAllWin = true;
            iShowCount = 0;
        }

        etWaitTime.SetInformationWithCallback(SHOW_TIME, true, false, ShowWinLoop);
    }

    private void ClearWins()
    {
        vecSpAniWinFrame.ForEach(frame => frame.Active = false);
        foreach (var cell in vecWinReelPosition.SelectMany(reel => reel.vecWinFace))
        {
            cell.reelFace!.m_spSymbol.Enabled = true;
            cell.winFigure!.Hide();
        }
    }

    private void SwitchFocus(int reel, bool isOn) => listAniFocusFrame[reel].Active = listAniFocusFrame[reel + 1].Active = isOn;

    private void ShowJackpotSymbol(bool isOn) =>
        sprFlashWinMoneySym.Enabled = sprFlashWinSymName.Enabled = objFlashWinFire.Active = objFlashWinSymNameEft.Active = isOn;
}
