/*
 * Compares the lobby server's friends with those read from Facebook and sends the server the
 * difference. The end of a login command asks for the list; its reply fills Friends and HasGift,
 * and Compare works out whom to add and remove. If anything differs it is sent, and the reply to
 * that replaces Friends once more. FriendsFromFB is filled by the profile code and must be there
 * before the list arrives for a comparison to happen.
 */
namespace Kavora.Client;

/// <summary>Keeps the lobby server's list of friends in step with Facebook's.</summary>
public partial class FacebookManager
{
    /// <summary>None until Facebook's side has been read.</summary>
    public List<Friend>? FriendsFromFB { get; private set; }

    public List<Friend>? Friends { get; private set; }

    /// <summary>For each kind of gift the players who have had one, divided by commas.</summary>
    public IReadOnlyDictionary<int, string> HasGift { get; private set; } = new Dictionary<int, string>();

    private static NetworkManager Link => GameManager.Instance!.GetNetworkManager()!;

    public void OnCommandLoginFinish(RequestResultInfo reply) => Link.SendInterface(HttpInterfaceInfo.GET_FRIEND_LIST, null, OnRecvFriendListCallBack);

    public void OnRecvFriendListCallBack(RequestResultInfo reply) => Guard("OnRecvFriendList", reply, list =>
    {
        Friends = Take(list);
        var changes = Compare(list);
        // Equal lists send nothing, and Friends stays as just read.
        if (changes.Add.Count + changes.Remove.Count > 0)
        {
            Link.SendInterface(HttpInterfaceInfo.SYNC_FRIEND_LIST, changes, OnSyncFriendListCallBack);
        }
    });

    public void OnSyncFriendListCallBack(RequestResultInfo reply) => Guard("OnSyncFriendList", reply, list => Friends = Take(list));

    /// <summary>The friends who have not had this kind of gift; 0 gives all.</summary>
    public List<Friend> GetFriendList(int giftType)
    {
        string sent = giftType == 0 ? "" : HasGift.GetValueOrDefault(giftType, "");
        // Splitting compares whole ids: with "7,9" players 7 and 9 are left out, but 17 stays. An
        // empty text is handled apart because splitting it would give one empty id.
        var served = sent.Length == 0 ? [] : sent.Split(',').ToHashSet();
        return [.. (Friends ?? []).Where(friend => !served.Contains(friend.PlayerID))];
    }

    /// <summary>
    /// Common path for both replies. A status other than OK or a body that cannot be parsed leaves
    /// the old lists in place; an error while the list is taken in is reported to the server under
    /// the given name.
    /// </summary>
    private void Guard(string name, RequestResultInfo reply, Action<Ts.FriendList> take)
    {
        if (reply.HttpStatusCode != System.Net.HttpStatusCode.OK)
        {
            return;
        }

        Ts.FriendList list;
        try
        {
            list = reply.Read(Ts.FriendList.Parser);
        }
        catch (Exception error)
        {
            World.Log.Error($"[Facebook] ParseFrom\n{error}");
            return;
        }

        try
        {
            // Replaced as a whole before take runs, so both replies renew the gift record.
            HasGift = new Dictionary<int, string>(list.PlayerIDAlreadySentStr);
            take(list);
        }
        catch (Exception error)
        {
            ActionRecordCenter.SendErrorMessageToServer(
                ClientErrorModuleEnum.FacebookManagerError, ClientErrorSubModEnum.HTTPReceiveCallBackError, null, -1, 0, $"{name}: {error}");
        }
    }

    private List<Friend> Take(Ts.FriendList list)
    {
        var friends = new List<Friend>();
        foreach (var entry in list.Data)
        {
            if (entry.ThirdPartyUser is not { } user)
            {
                World.Log.Error("[Facebook] pbFriend.ThirdPartyUser == null");
                // One entry without its third-party user is logged and left out; the rest of the
                // list still counts.
                continue;
            }

            friends.Add(new Friend
            {
                PlayerID = entry.PlayerID,
                SocialType = (int)user.ThirdPartyType,
                SocialID = user.ThirdPartyID,
                Name = user.ThirdPartyUsername,
                Picture = user.ThirdPartyPictureURL,
            });
        }

        return friends;
    }

    /// <summary>While Facebook's side has not been read, nobody is dropped for being absent from it.</summary>
    private Ts.SyncFriendList Compare(Ts.FriendList list)
    {
        var changes = new Ts.SyncFriendList();
        // Null and empty differ here: null means not read and changes nothing, while an empty list
        // puts every known Facebook friend up for removal.
        if (FriendsFromFB is null)
        {
            return changes;
        }

        var known = new OrderedDictionary<string, Ts.Friend>();
        // Friends from other services are kept out of the comparison, so they are never removed
        // for being unknown to Facebook.
        foreach (var entry in list.Data.Where(static entry => entry.ThirdPartyUser is { ThirdPartyType: Ts.enumThirdPartyType.ThirdPartyFb }))
        {
            known[entry.ThirdPartyUser.ThirdPartyID] = entry;
        }

        foreach (var friend in FriendsFromFB)
        {
            if (known.TryGetValue(friend.SocialID, out var entry))
            {
                friend.PlayerID = entry.PlayerID;
                friend.Name = entry.ThirdPartyUser.ThirdPartyUsername;
                // Each match is struck off, so what remains at the end is what Facebook no longer
                // has. With A and B at the server and B and C at Facebook, C is added, A is
                // removed and B takes over its player id and name.
                known.Remove(friend.SocialID);
            }
            else
            {
                changes.Add.Add(new Ts.ThirdPartyUser
                {
                    ThirdPartyType = Ts.enumThirdPartyType.ThirdPartyFb,
                    ThirdPartyID = friend.SocialID,
                    ThirdPartyUsername = friend.Name,
                    ThirdPartyPictureURL = PictureOf(friend.SocialID),
                });
            }
        }

        changes.Remove.Add(known.Values.Select(static entry => entry.ThirdPartyUser));
        return changes;
    }
}
