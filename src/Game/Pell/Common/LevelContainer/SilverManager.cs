using BrindleCove.Engine;

namespace Pell_Common;

public sealed class SilverCoin
{
    public int ID;
    public PushButton? SilverCoinButton;
    public int SilverCoinAmount;
    public bool ShowEffect;
}

public sealed class SilverKey
{
    public int ID;
    public PushButton? SilverKeyButton;
    public int SilverKeyAmount;
    public bool ShowEffect;
}

/// <summary>Silver that a level holds. The game gives none in levels any more, so all of it stays hidden.</summary>
public sealed class SilverManager : LevelComponent
{
    public List<SilverCoin> SilverCoins = [];
    public List<SilverKey> SilverKeys = [];

    protected override void Created()
    {
        SilverCoins.ForEach(coin => coin.SilverCoinButton?.Object.Hide());
        SilverKeys.ForEach(key => key.SilverKeyButton?.Object.Hide());
    }
}
