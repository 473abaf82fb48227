namespace Kavora.Cluster;

/// <summary>One of the servers behind the common address.</summary>
internal interface IService
{
    bool Owns(Call call);

    Answer Serve(Call call);

    /// <summary>How this server says no.</summary>
    Answer Refuse(Cs.EnumErrorCode code, string reason);
}
