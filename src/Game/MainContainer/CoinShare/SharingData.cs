using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A gift that the player has paid for, on its way to the service.</summary>
public sealed class UnsentGift
{
    public string mark = "";                    // tells it from all others, so that it arrives once
    public string friend = "";
    public SharingData gift = new();
    public string wish = "";                    // id of the friend's request that it answers, if any
}

/// <summary>Coins or keys that a friend gives, or asks for.</summary>
public sealed class SharingData
{
    public static readonly Mailbox<SharingData> Shares = new("PellPlayers", "Sharing"), Requests = new("PellPlayers", "Requests");

    public int value;
    public string type = "";                    // "Gold Coin", "Silver Coin" or "Key"
    public string senderId = "", senderName = "";

    /// <summary>What it is; null for a word that nobody's game writes.</summary>
    public StorePageID? Kind => type switch
    {
        "Gold Coin" => StorePageID.Coin,
        "Silver Coin" => StorePageID.SilverCoin,
        "Key" => StorePageID.Key,
        _ => null,
    };

    public Picture Picture => Kind switch
    {
        StorePageID.SilverCoin => Things.SilverCoin,
        StorePageID.Key => Things.Key,
        _ => Things.Coin,
    };

    /// <summary>Null for something that makes no sense.</summary>
    public PlayerRecord? Sender => value >= 1 && Kind is not null ? PlayerRecord.Hearsay(senderId, senderName) : null;

    /// <summary>From the player himself.</summary>
    public static SharingData Of(int value, StorePageID kind)
    {
        var own = PellUserProfileManager.Own;
        return new()
        {
            value = value,
            type = kind switch { StorePageID.Key => "Key", StorePageID.SilverCoin => "Silver Coin", _ => "Gold Coin" },
            senderId = own.Id,
            senderName = own.Name,
        };
    }
}
