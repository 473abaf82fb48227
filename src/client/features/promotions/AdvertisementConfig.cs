namespace Kavora.Client;

/// <summary>Why the server sends promotions: types 2 to 8 wait for their turn, 3 also shows at once, 9 belongs to a level-up.</summary>
public static class AdvertisementConfig
{
    public const long AD_EVENT_TYPE_1 = 1;
    public const long AD_EVENT_TYPE_2 = 2;
    public const long AD_EVENT_TYPE_3 = 3;
    public const long AD_EVENT_TYPE_4 = 4;
    public const long AD_EVENT_TYPE_5 = 5;
    public const long AD_EVENT_TYPE_6 = 6;
    public const long AD_EVENT_TYPE_7 = 7;
    public const long AD_EVENT_TYPE_8 = 8;
    public const long AD_EVENT_TYPE_9 = 9;
}
