using System.Numerics;
using Google.Protobuf.Collections;
using static Kavora.Client.ReelData;

namespace Kavora.Client;

/// <summary>
/// The contract of every reel: a step machine that its manager moves once a fixed step, the tape that it runs on and the result
/// that it lands on.
/// </summary>
public abstract class ReelBase(Node node) : Component(node)
{
    /// <summary>True while the reel stands: before its first spin and after each one.</summary>
    public bool m_bReelStop { get; set; } = true;

    public int m_iReelNum;

    /// <summary>The server knows nothing of this reel: its tape and its results are made here.</summary>
    public bool IsClientsOwn { get; init; }

    /// <summary>Distance of one step while looping, landing and waiting.</summary>
    public float m_fLoopDistanceNow { get; set; }

    /// <summary>The tape that the server sent. Without it the two lists below hold the tape, which is the scripts' form.</summary>
    public Gs.ReelTape? m_pbReelSymbolGridle;

    public List<int>? m_pbReelSymbolGridle_Id;

    public List<string>? m_pbReelSymbolGridle_ExtraInfo;

    /// <summary>Place on the tape from which the next face takes its symbol.</summary>
    public int m_iReelGridleNum;

    /// <summary>The column to land on, from the top. Without it the two lists below hold it.</summary>
    public RepeatedField<Gs.ReelSymbol>? m_vecReelResultSymbol;

    public List<int>? m_vecReelResultSymbol_Id;

    public List<string>? m_vecReelResultSymbol_ExtraInfo;

    /// <summary>A symbol has passed at full speed since the spin began.</summary>
    public bool HasTurned { get; protected set; }

    public bool m_bCanCountChangeSymbol;

    /// <summary>Faces that wrapped and were counted in this spin.</summary>
    public int m_iChangeSymbolCount { get; set; }

    public int m_iSetResultCount;

    /// <summary>Place in the list of start or stop distances.</summary>
    public int m_iDistanceCount;

    /// <summary>A face reached the line while the reel waited to land.</summary>
    public bool bStartStop;

    /// <summary>Where a face goes with this step. Only the height is ever written.</summary>
    public Vector3 m_v3Temp;

    public ReelStep reelStep { get; set; }

    /// <summary>The reel landed: its result stands in place.</summary>
    public Action<int>? m_actWaitStopOver;

    /// <summary>The last move after the landing is over.</summary>
    public Action<int>? m_actStopOver;

    /// <summary>The settings of the reel, whatever kind they are of.</summary>
    public abstract ReelData Data { get; set; }

    /// <summary>The faces from the top, whatever kind they are of.</summary>
    public abstract IReadOnlyList<ReelFace> Faces { get; }

    public void ReelUpdate()
    {
        switch (reelStep)
        {
            case ReelStep.Start:
                ReelStart();
                break;
            case ReelStep.Loop:
                ReelLoop();
                break;
            case ReelStep.SetResult:
                ReelSetResult();
                break;
            case ReelStep.WaitStop:
                ReelWaitStop();
                break;
            case ReelStep.Stop:
                ReelStop();
                break;
        }
    }

    public virtual void Spin()
    {
        m_bCanCountChangeSymbol = false;
        m_iChangeSymbolCount = 0;
        m_iSetResultCount = 0;
        m_iDistanceCount = 0;
        HasTurned = false;
        m_bReelStop = false;
        reelStep = ReelStep.Start;
    }

    /// <summary>Shows a whole column at once; nothing moves.</summary>
    public abstract void SetReelFaceInit(RepeatedField<Gs.ReelSymbol> symbolnum);

    /// <summary>Puts the result in place at once.</summary>
    public abstract void StopReelImmediately();

    public abstract void ReelStart();

    public abstract void ReelLoop();

    public abstract void ReelSetResult();

    public abstract void ReelWaitStop();

    public abstract void ReelStop();

    /// <summary>Gives the reel a tape, on which it runs from some place on.</summary>
    public void TakeTape(Gs.ReelTape tape) => (m_pbReelSymbolGridle, m_iReelGridleNum) = (tape, World.Random.Range(0, tape.Symbols.Count));

    public void SetReelStep(ReelStep step) => reelStep = step;

    public ReelStep GetReelStep() => reelStep;

    /// <summary>The reel hears of no more frames, but is not stopped: one that is added in the middle of a feature may turn already.</summary>
    protected override void OnFirstFrame() => Enabled = false;
}
