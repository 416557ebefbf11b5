/*
 * Runs the still, which turns spirit, chillies and a flask into a hot flask. AtStill makes hidden
 * parts both here and in the room, and each finished step shows its counterpart there. The three
 * fillings may come in any order, but the matches wait for all of them. Still models the pot and
 * supplies the parts that the clips fade in and out.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtStill()
    {
        // The room's own pictures of what happens here: one for each filling, and one for the
        // burning still that replaces them.
        var (filled, laden, hung, burns) = (mixing.Part(MixingRoom.SpiritInTheStill).Hidden(), mixing.Part(MixingRoom.PodsInTheStill).Hidden(),
            mixing.Part(MixingRoom.FlaskAtTheStill).Hidden(), mixing.Part(MixingRoom.StillBurns).Hidden());
        var still = ZoomShot(13, mixing.Area("still", 536, 420, 390, 430), Still.Ground);
        still.Area("face of the still", 20, 20, 1220, 400).Says("Pell_L13_StillFace");
        var distil = StepsIn(7, still);
        var spirit = still.Part(Still.Spirit).Hidden();
        var pods = still.Part(Still.Pods).Hidden();
        var drops = still.Part(Still.Drops).Hidden();
        var flask = still.Part(Still.Flask).Hidden();
        var flame = still.Part(Still.Flame).Hidden();
        var steam = Steam(still, 860, 60, 300, 300).Hidden();
        var hot = still.Collectable(HotFlask, Still.HotFlask).Hidden();
        var fuel = distil.Drop(Spirit, Still.Burner).Says(Line(2)).Sounds(HouseSounds.WaterDrop).Plays(0.7f, clip => clip.Appear(spirit, 0, 0.6f)).Shows(filled);
        var bite = distil.Drop(Chilli, Still.Basket).Says(Line(3)).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(pods, 0, 0.2f)).Shows(laden);
        var below = distil.Drop(ChilliFlask, Still.Hook).Says(Line(4)).Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Appear(flask, 0, 0.2f)).Shows(hung);
        // Spirit and matches go to the same place. This second spot over the burner belongs to the
        // group that needs all three fillings, which keeps the matches from counting too early.
        var ready = Once(still, fuel, bite, below).Spot("burner of a full still", Still.Burner);
        // The clip lasts 4.6 s, as long as the wave that Boil builds. The pods fade while the
        // drops run, and the hot flask is there at 3.6 s, just as the other starts to fade, so the
        // hook is not bare in between.
        distil.Drop(Matches, ready).Says(Line(5)).SaysFirst("Pell_L13_NothingToBoil").Sounds(MixingSounds.Still).Plays(4.6f, clip => clip
            .Appear(flame, 0.2f, 0.5f).Appear(drops, 1.2f, 2.4f).Vanish(pods, 1.6f, 3).Show(steam, 2.6f)
            .Vanish(drops, 3.2f, 4).Vanish(flask, 3.6f, 4.2f).Show(hot, 3.6f)).Hides(filled, laden, hung).Shows(burns).Completed.Says(Line(53));
    }
}

/// <summary>The still from near. What it needs hangs round its belly, and each place says for what it waits.</summary>
internal sealed class Still() : SmallSet(LabLight.MixingRoom, centimetre: 7, above: 6, far: 420)
{
    /// <summary>
    /// The three places do not overlap: Basket ends at y 590 and Burner begins at 600, while Hook
    /// lies far to the right, from x 880.
    /// </summary>
    public static readonly SKRectI Burner = SKRectI.Create(430, 600, 210, 230), Basket = SKRectI.Create(210, 370, 250, 220), Hook = SKRectI.Create(880, 380, 240, 260);

    private static readonly Still View = new();
    public static Painting Ground { get; } = View.Background("still");
    public static Painting Spirit { get; } = View.Part("spirit-in-the-burner");
    public static Painting Pods { get; } = View.Part("chillies-in-the-basket");
    public static Painting Flask { get; } = View.Part("flask-on-the-hook");
    public static Painting Flame { get; } = View.Part("flame-below-the-still");
    public static Painting Drops { get; } = View.Part("red-drops-in-the-coil");
    public static Painting HotFlask { get; } = View.Part("hot-flask-on-the-hook");

    protected override void Behind(Painter p) => MixingRoom.Behind(p, 1000, 620, 4.6f);

    protected override void Build(Set set)
    {
        // The foot of the pot. Most parts are set down at this very point and bring their own
        // offsets with them, so they move with it.
        const float x = -14, y = 57;
        set.Stones(MixingFurniture.FloorTile, 0, y, -10, 220, 160, 30);
        set.Put(MixingFurniture.Pot, x, y, 0);
        set.Put(Finds.Bucket, 62, y, 22, scale: 1.1f);
        set.Apart("spirit-in-the-burner", MixingFurniture.FullBurner, x, y, 0);
        set.Apart("chillies-in-the-basket", MixingFurniture.FullBasket, x, y, 0);
        // The hot flask is a thing of its own and has to be carried to the hook: its foot goes 13
        // below it.
        var (hook, foot) = (MixingFurniture.Hook, y + MixingFurniture.Hook.Y + 13);
        set.Apart("flask-on-the-hook", MixingFurniture.FlaskOnTheHook, x, y, 0);
        set.Apart("flame-below-the-still", MixingFurniture.FourFlames, x, y, 0);
        set.Apart("red-drops-in-the-coil", MixingFurniture.Coil(new(new(240, 40, 44), Grain.None, 1, 0, 0.8f) { Glow = 0.3f }, 1.9f), x, y, 0);
        set.Apart("hot-flask-on-the-hook", LabGlass.HotFlask, x + hook.X, foot, hook.Z);
    }
}
