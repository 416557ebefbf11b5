/*
 * Lets the player twist a sewn-on brass button off a coat and take it. AtForgottenCoat keeps the
 * loose button hidden until the sewn one has been clicked, then changes one for the other. Build
 * paints the two as separate parts over a coat that already has the threads.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtForgottenCoat()
    {
        var coat = ZoomShot(27, records.Area("coat", 220, 330, 180, 320), ForgottenCoat.Ground);
        var twist = StepsIn(18, coat);
        var quarter = coat.Collectable(QuarterTurn, ForgottenCoat.Button).Hidden();
        var sewn = coat.Part(ForgottenCoat.SewnButton).Says(Line(36));
        // The same two parts are shown in the room's picture, so the change is seen there too.
        records.FromAfar(177, 361, width: 267, sewn, quarter);
        twist.Click(sewn).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Show(quarter).Vanish(sewn));
    }
}

/// <summary>Three buttons of horn, and one of brass that was sewn on in a hurry.</summary>
internal sealed class ForgottenCoat() : SmallSet(QuayLight.Records, centimetre: 13, above: 4, far: 150)
{
    /// <summary>
    /// The threads and both buttons are placed from this point, so they move together.
    /// </summary>
    private static readonly Vector3 Place = new(3.4f, 8, 10.6f);

    private static readonly Material Thread = Makings.Cloth(new(240, 200, 96));

    private static readonly ForgottenCoat View = new();
    public static Painting Ground { get; } = View.Background("coat");
    public static Painting SewnButton { get; } = View.Part("coat-sewn-button");
    public static Painting Button { get; } = View.Part("coat-button");

    protected override void Behind(Painter p) => p.Blurred(RecordsRoom.Ground, -160, -760, 2.4f, 8);

    protected override void Build(Set set)
    {
        set.Put(OfficeMachines.Coat, 0, 0, 0);
        set.Shape(c =>
        {
            // Four threads that spread as they fall, with ends at 4 and 5 by turns. They belong to
            // the ground and stay when the sewn button goes.
            for (var i = 0; i < 4; i++)
                c.Bend(Thread, 0.2f, 0.2f, 0, Place + new Vector3(-0.6f + i * 0.4f, -1, -1),
                    Place + new Vector3(-0.8f + i * 0.6f, 1.6f, 0.2f),
                    Place + new Vector3(-1.4f + i * 0.9f, 4 + i % 2, -0.4f));
        });
        set.Apart("coat-sewn-button", new(c =>
        {
            using (c.At(0, 3.2f, 0, scale: 0.72f))
                c.Put(QuayThings.TurnButton(0.25f));
            // The two sides give two rods that cross over the button. They are in its part, so
            // they vanish with it.
            foreach (var side in new[] { -1, 1 })
                c.Rod(Thread, 0.3f, 0.3f, 0, new(-side * 1.2f, -1.2f, 1.6f), new(side * 1.2f, 1.2f, 1.6f));
        }), Place.X, Place.Y, Place.Z);
        // A little lower, further right and rolled by 24, so that it looks loose beside its sewn
        // twin.
        set.Apart("coat-button", new(c =>
        {
            using (c.At(0, 3.2f, 0, roll: 24, scale: 0.72f))
                c.Put(QuayThings.TurnButton(0.25f));
        }), Place.X + 1.6f, Place.Y + 3, Place.Z + 0.6f);
    }
}
