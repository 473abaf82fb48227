namespace Kavora.Client;

/// <summary>The link of games whose logic runs in the scripts.</summary>
public class SlotNetworkBase(Node node) : SlotGameNetworkBase(node)
{
    public Node? SetRngPanelGo;

    public override void FetchSpinResponseResult(Gs.APISpinResponse response)
    {
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response)
    {
    }

    /// <summary>Takes only the player update of a spin reply.</summary>
    public void SetPlayerUpdateBySpinResponseArrayBuffer(ArrayBuffer? buffer)
    {
        if (buffer is not { Count: > 0 })
        {
            World.Log.Error("[SlotGameNetworkBase] SetPlayerUpdateByArrayBuffer(), spinResponseArrayBuffer is null or empty!");
            return;
        }

        SetPlayerUpdate(Gs.APISpinResponse.Parser.ParseFrom(buffer.Bytes).PlayerUpdate);
    }
}
