using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// The cellar and what changes in it, the farthest first.
public static partial class Level01Paintings
{
    private static readonly CellarRoom CellarView = new();

    /// <summary>The cellar in full light.</summary>
    public static Painting Cellar { get; } = CellarView.Background("cellar");

    /// <summary>Night in the cellar. A little light falls down the stairs and on the hook.</summary>
    public static Painting CellarDark { get; } = CellarView.Dark("cellar-dark", places: [Paths.Rect(930, 120, 90, 90)], ways: [Paths.Rect(200, 300, 170, 480)]);

    /// <summary>The hook on the beam, empty.</summary>
    public static Painting CellarHook { get; } = CellarView.Part("cellar-hook", SKRectI.Create(935, 108, 57, 90));

    /// <summary>The hook with the lamp on it.</summary>
    public static Painting CellarLamp { get; } = CellarView.Part("cellar-lamp", SKRectI.Create(827, 104, 264, 265));

    /// <summary>The electric lamp, alight.</summary>
    public static Painting CellarBulb { get; } = CellarView.Part("cellar-bulb", SKRectI.Create(795, 67, 365, 366));

    /// <summary>The padlock on the fuse locker.</summary>
    public static Painting CellarPadlock { get; } = CellarView.Part("cellar-padlock", SKRectI.Create(1278, 402, 57, 71));

    /// <summary>The fuse locker open, with the four main switches.</summary>
    public static Painting CellarLockerOpen { get; } = CellarView.Part("cellar-locker-open", SKRectI.Create(1122, 262, 230, 327));

    /// <summary>The same with all switches up.</summary>
    public static Painting CellarSwitchesUp { get; } = CellarView.Part("cellar-switches-up", SKRectI.Create(1122, 262, 230, 327));

    /// <summary>The chain. It swings about the middle of its upper edge.</summary>
    public static Painting CellarChain { get; } = CellarView.Part("cellar-chain", SKRectI.Create(1366, 174, 40, 250));

    /// <summary>The bucket. It hops.</summary>
    public static Painting CellarBucket { get; } = CellarView.Part("cellar-bucket", SKRectI.Create(1376, 724, 144, 119));

    /// <summary>The empty sack on its nail, which hides the niche behind the coal scuttle.</summary>
    public static Painting CellarCoalSack { get; } = CellarView.Part("cellar-coal-sack", SKRectI.Create(398, 574, 162, 178));

    /// <summary>The dog in his basket.</summary>
    public static Painting BiscuitAsleep { get; } = CellarView.Part("biscuit-asleep", SKRectI.Create(717, 783, 250, 103));

    /// <summary>The dog beside his basket, fed and friendly.</summary>
    public static Painting BiscuitFed { get; } = CellarView.Part("biscuit-fed", SKRectI.Create(897, 791, 238, 185));

    /// <summary>The washboard between the tub and the basket.</summary>
    public static Painting CellarWashboard { get; } = CellarView.Part("cellar-washboard", SKRectI.Create(679, 845, 144, 105));

    /// <summary>The lid between the barrel and the basket.</summary>
    public static Painting CellarBarrelLid { get; } = CellarView.Part("cellar-barrel-lid", SKRectI.Create(878, 814, 130, 141));
}
