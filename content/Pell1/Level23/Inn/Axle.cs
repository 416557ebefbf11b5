/*
 * Gets the cable car's lever ready in three drops: a cloth for the sooty axle, grease for the
 * clean one, and a handle for the lever. AtAxle runs the first two in order, swaps the squealing
 * lever for the oiled one, and passes that to AtLever, where the handle goes on and the script is
 * told. AxleView and LeverView sculpt the close views, with each state of hub and handle as a part
 * of its own.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>Forty lanterns' worth of soot. Before anybody may pull the lever it wants a cloth, and then some grease.</summary>
    private void AtAxle(Thing far)
    {
        Afterwards(inn, InnRoom.Axle, "Pell_L23_Axle_Done");
        // Two stages of the same lever: the grease hides squeals and shows oiled, which then opens
        // the lever's close shot.
        var (squeals, oiled) = Later(inn, "lever", InnRoom.Lever.Area, line: 41, "Pell_L23_Lever_Done");
        squeals.Refuses("Pell_L23_GreaseUpThere", Grease);
        var axle = ZoomShot(28, inn.Area("axle", InnRoom.Axle), AxleView.Ground);
        // In order, because grease belongs on a clean hub. Whoever brings it too early hears the
        // line about the cloth, which the second drop repeats in SaysFirst.
        var clean = StepsIn(28, axle, inOrder: true);
        // Soot lies over the clean hub from the start, so wiping only has to fade the soot. The
        // grease waits hidden until its own drop.
        var (bare, soot, shine) = (axle.Part(AxleView.Clean), axle.Part(AxleView.Sooty), axle.Part(AxleView.Greased).Hidden());
        axle.Greets("Pell_L23_Axle", of: soot);
        // Cleaning already shows what the caller passed in as far, before any grease is used.
        clean.Drop(Cloth, AxleView.Clean).Says(Line(39)).SaysFirst(Line(39)).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Vanish(soot, 0.1f, 0.8f)).Shows(far);
        clean.Drop(Grease, AxleView.Clean).Says(Line(40)).SaysFirst(Line(39)).Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => clip.Appear(shine, 0.1f, 0.7f)).Hides(axle, squeals).Shows(oiled).ThenCloses();
        AtLever(oiled);
    }

    /// <summary>An iron rod with a thread, and nothing for a hand.</summary>
    private void AtLever(Thing oiled)
    {
        var far = inn.Part(InnRoom.HandleOnLever).Hidden();
        var lever = ZoomShot(29, oiled, LeverView.Ground).Greets(Line(42));
        var handle = lever.Part(LeverView.Handle).Hidden();
        // The script is called from Started, so it hears of the handle when the step begins and
        // not when the shot closes.
        StepsIn(30, lever).Drop(Handle, LeverView.Handle).Says(Line(42)).Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Appear(handle, 0, 0.3f)).Hides(lever).Shows(far).ThenCloses()
            .Started.Calls(script.BG5FinalObjectsDropCountandWin);
    }
}

/// <summary>The hub of the great wheel, from below the ceiling.</summary>
internal sealed class AxleView() : InnNear(560, 330, centimetre: 5.7f, above: -6)
{
    private static readonly AxleView View = new();
    public static Painting Ground { get; } = View.Background("axle-near");
    public static Painting Clean { get; } = View.Part("clean-hub");
    public static Painting Sooty { get; } = View.Part("sooty-hub");
    public static Painting Greased { get; } = View.Part("greased-hub");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            const float rim = 112;
            // A point on a level circle around the hub: 0 degrees is nearest to the viewer, 90
            // lies to the right and 180 at the back.
            static Vector3 At(float degrees, float reach)
            {
                var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
                return new(sin * reach, 6, cos * reach);
            }
            for (var i = 0; i < 8; i++)                  // those in front lead out of the picture
            {
                // Spokes 2 to 5, at 112.5 to 247.5 degrees, point backwards and end at the rim.
                // The others run on to 150.
                c.Rod(InnClay.Cherry, 4.6f, 3.6f, 0, At(i * 45 + 22.5f, 20), At(i * 45 + 22.5f, i is > 1 and < 6 ? rim : 150));
                c.Rod(Makings.Brass, 6.8f, 6.2f, 0, At(i * 45 + 22.5f, 30), At(i * 45 + 22.5f, 37));         // a collar holds it
            }
            // Only the rear half of the rim, from 90 to 270 degrees in steps of 10, which takes 19
            // points.
            c.Bend(InnClay.Iron, 4, 4, 0, [.. Enumerable.Range(0, 19).Select(i => At(90 + i * 10, rim))]);
            // Mirrored around the back at 180 degrees: 33 and 52 to either side.
            foreach (var (i, degrees) in new[] { 128f, 147, 213, 232 }.Index())
            {
                var place = At(degrees, rim);
                using (c.At(place.X, place.Y + 2, place.Z, scale: 0.8f))
                    c.Put(InnClay.Lantern(i % 2 == 0 ? new(255, 150, 60) : new(255, 196, 96)));
            }
            c.Block(InnClay.Beam, new(0, -66, 0), new(300, 18, 40), 3);
        });
        set.Apart("greased-hub", new(c =>
        {
            Material grease = new(new(240, 208, 96), Grain.None, 1, 0, 0.9f);
            // Blobs in a circle of radius 32. Their heights jump between 21 and 23.8, so the
            // grease looks smeared on and not turned.
            for (var i = 0; i < 26; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 26);
                c.Ball(grease, new(sin * 32, 21 + i * 7 % 5 * 0.7f, cos * 32), new Vector3(4.6f, 2.4f + i % 3, 3), i == 0 ? 0 : 1.4f);
            }
        }), 0, 6, 0);
        // Sits exactly where the clean hub does but is scaled by 1.004, so the soot covers it
        // without both surfaces falling together.
        set.Apart("sooty-hub", new(c =>
        {
            c.Put(InnClay.Hub(isClean: false));
            for (var i = 0; i < 40; i++)
            {
                // Steps of 2.4 radians, about 137.5 degrees, scatter the lumps around the hub
                // without lining them up. Their heights run from -10 to 9, each used twice.
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                c.Ball(InnClay.Soot.Lit(i % 3 * 0.08f), new(sin * 26, -10 + i * 7 % 20, cos * 26), 2 + i % 3);
            }
        }), 0, 6, 0, scale: 1.004f);
        set.Apart("clean-hub", InnClay.Hub(isClean: true), 0, 6, 0);
    }
}

/// <summary>The lever of the cable car, as high as a child.</summary>
internal sealed class LeverView() : InnNear(1000, 700, centimetre: 9.6f, above: 8)
{
    /// <summary>
    /// Shared by lever and handle, so that the handle fits the rod when it appears.
    /// </summary>
    private const float Low = 40, Size = 0.62f;

    private static readonly LeverView View = new();
    public static Painting Ground { get; } = View.Background("lever-near");
    public static Painting Handle { get; } = View.Part("handle-near");

    protected override void Build(Set set)
    {
        set.Boards(InnClay.Floor, 0, Low, 0, 200, 120, 4, 6);
        set.Put(InnClay.Lever, 4, Low, 0, -10, scale: Size);
        set.Put(Finds.Broom, 48, Low, -10, 0, 0, 12, 0.7f);
        set.Apart("handle-near", InnClay.HandleOnLever, 4, Low, 0, -10, scale: Size);
    }
}
