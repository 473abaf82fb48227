using Music = Kavora.Games.G033.G033_SoundSystem.Music;

namespace Kavora.Games.G033;

/// <summary>The pick bonus of a full word map: its requests, and its way in and out. What each pick finds is known from the opening on.</summary>
public sealed class G033_SlotSpecialGame : SlotFeature
{
    private const int NoPick = -1;

    private readonly G033_GameManager _hub;
    private readonly G033_PickGameManager _field;
    private readonly List<int> _picks = [];

    internal G033_SlotSpecialGame(SlotStage stage, G033_GameManager hub)
        : base(new Node(stage.Screen, "bonus").Fill())
    {
        _hub = hub;
        Stage = new Node(Node, "stage") { Active = false }.Fill();
        _field = hub.pickGameManager = new G033_PickGameManager(Stage, stage.HouseOf(G033_UiManager.Picks), hub);
    }

    internal Node Stage { get; }

    /// <summary>Letters and finds are paid by the average of the bets that brought the letters.</summary>
    public override bool IsAtAverage => true;

    protected override G033_GameData Data => _hub.gameData;

    private Gs.G033WheelStepInfo Info => Data.extraInfo.WheelStepInfo;

    private SceneCover Passage => _hub.Stage.PassageTo(G033_UiManager.Picks);

    private bool GoesOn => Data.nextGameType == Gs.EnumGameType.GameWheelStep;

    /// <summary>What the opening has found is paid only with the picks.</summary>
    protected override void Restore()
    {
        PutUp();
        decimal found = _picks.Count > 0 ? ServerNumber.DecimalIn(Data.extraInfo.WheelCollectCoins) ?? 0 : 0;
        if (Data.decTotalWinNum + found is > 0 and var total)
        {
            Bar.SetWinImmediately(total);
        }

        if (!GoesOn)
        {
            Run(_field.Mushrooms.ShowRemainingCollect(Info.GetPrizeList.Skip(_picks.Count)));
        }
    }

    /// <summary>A player who was cut off after he had collected his letters is not asked for them again.</summary>
    protected override IEnumerator<Wait> Intro()
    {
        bool isJustWon = Link.bReceiveSpinResponse;
        if (isJustWon || Data.decCollectGameWin > 0 || Data.collectGameType != Gs.EnumCollectGameType.CollectNone)
        {
            uint letters = Data.wheelGameList![0].SumPrize[1].XOdds.XOdds;
            yield return Wait.For(_hub.panelManager.ShowSpecialGameStart(Data.decCollectGameWin, letters, PayLetters()));
        }
        else
        {
            yield return OpenField();
        }

        // The first call builds its gate, with the rungs beside it.
        var passage = Passage;
        _field.Tell(Info);
        yield return Wait.For(passage.Play(PutUp));
    }

    private IEnumerator<Wait> PayLetters()
    {
        yield return SendCollect();
        Bar.ShowWin(Data.decTotalWinNum, bBig: false, bAdd: false, -1, actFinishCb: null, bOpenRollImmediatelyBtn: false);
        yield return OpenField();
    }

    private Wait OpenField()
    {
        _hub.gameNetwork.SendPickGameRequest([NoPick]);
        return Reply();
    }

    /// <summary>The first pick after the opening cannot end the bonus, and travels with the second.</summary>
    protected override IEnumerator<Wait> Play()
    {
        _hub.soundSystem.KeepPlaying(Music.G033_BGM_SpriggletBonus);
        while (GoesOn)
        {
            yield return Wait.For(_field.Mushrooms.AskForPick(_picks.Add));
            bool isTold = _picks.Count > 1 || Info.ClientClickedPosList is not [NoPick];
            if (isTold)
            {
                _hub.gameNetwork.SendPickGameRequest(_picks);
            }

            yield return Wait.For(_field.ShowCollect(_picks[^1], Info.GetPrizeList[_picks.Count - 1]));
            yield return Wait.Until(() => !isTold || Link.bReceiveSpinResponse);
        }

        yield return Wait.For(_field.ShowCollectFinish(Info));
        yield return Wait.For(_field.Mushrooms.ShowRemainingCollect(Info.GetPrizeList.Skip(_picks.Count)));
    }

    protected override IEnumerator<Wait> Collect()
    {
        _hub.soundSystem.Stop(Music.G033_BGM_SpriggletBonus);
        yield return Wait.For(_hub.panelManager.ShowSpecialGameCollect(Data.decTotalWinNum + Data.decCollectGameWin));
        yield return Wait.For(Passage.Play(() =>
        {
            _hub.uiManager.ShowBaseGame();
            Game.ReleaseBar();
        }));
    }

    private void PutUp()
    {
        _hub.uiManager.SetGameUI(Gs.EnumGameType.GameWheelStep);
        _picks.Clear();
        _picks.AddRange(Info.ClientClickedPosList.Where(pick => pick != NoPick));
        _field.ShowAllCollectImmediately(Info, _picks);
    }
}
