using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A player's picture: an emblem in brass on enamel. Its number is what travels.</summary>
public sealed class Avatar : Component
{
    private static readonly Colour[] enamels =
        [Palette.Claret.Lit(-0.2f), Colour.Hex("#2C5B57"), Colour.Hex("#31467E"), Colour.Hex("#6A4A86"), Colour.Hex("#7A5A24")];

    public Skin? Ground;
    public Sign? Emblem;

    /// <summary>The emblems that players can choose from.</summary>
    public static IReadOnlyList<string> All { get; } =
    [
        "cat", "barn-owl", "fox-head", "rabbit", "sea-turtle", "lighthouse", "octopus", "hedgehog", "duck", "small-fishing-sailboat",
        "frog", "squirrel", "crab", "butterfly", "anchor", "snail", "seated-mouse", "swan", "goat", "penguin",
    ];

    /// <summary>A number that is none here shows the first emblem: others may know more of them.</summary>
    public int Number
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    protected override void Created() => Show();

    private void Show()
    {
        if (Ground is null || Emblem is null)
            return;         // it is being read
        var shown = Number >= 0 && Number < All.Count ? Number : 0;
        (Ground.Hue, Emblem.Name) = (enamels[shown % enamels.Length], All[shown]);
    }
}
