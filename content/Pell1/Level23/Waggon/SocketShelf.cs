/*
 * Sets up the socket, where the charger is plugged in and the flat tablet is filled until it can
 * be taken as a working one. AtSocket runs the two drops in order and plays the filling;
 * SocketShelf models the shelf and cuts out the cable, four stages of the battery and the tablet
 * awake.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>First the charger, then whatever is hungry.</summary>
    private void AtSocket()
    {
        var socket = ZoomShot(34, waggon.Area("socket", 1492, 572, 124, 116), SocketShelf.Ground);
        // With inOrder the charger comes first, and the tablet's drop follows it.
        var charge = StepsIn(32, socket, inOrder: true);
        var tablet = socket.Collectable(Tablet, SocketShelf.Awake).Hidden();
        var afar = waggon.Part(WaggonRoom.PluggedIn).Hidden();
        var (cable, fills) = (socket.Part(SocketShelf.Cable).Hidden(), SocketShelf.Fills.Select(look => socket.Part(look).Hidden()).ToArray());
        charge.Drop(Charger, SocketShelf.Cable).Says(Line(48)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(cable, 0, 0.4f)).Shows(afar);
        charge.Drop(FlatTablet, SocketShelf.Awake).Says(Line(49)).SaysFirst(Line(73)).Sounds(HouseSounds.LampOn)
            .Plays(2.4f, clip => clip.Show(fills[0]).Frames(fills, 0.5f, 1.9f).Hide(fills[^1], 2.2f).Show(tablet, 2.2f).At(2.2f, Sound(InterfaceSounds.Hint).Play));
    }
}

/// <summary>An aunt has crocheted a cover for the shelf, and would have done the socket, too.</summary>
internal sealed class SocketShelf() : WaggonView(1560, 560, centimetre: 17, above: 9, far: 170)
{
    private const float Shelf = 11;

    private static readonly SocketShelf View = new();
    public static Painting Ground { get; } = View.Background("socket-near");
    public static Painting Cable { get; } = View.Part("charger-in-the-socket");
    public static Painting Awake { get; } = View.Part("tablet-is-awake");

    /// <summary>Red, then stroke by stroke greener.</summary>
    public static IReadOnlyList<Painting> Fills { get; } = [.. Enumerable.Range(1, 4).Select(full => View.Part($"tablet-fills-{full}"))];

    protected override void Build(Set set)
    {
        set.Wall(new(new(204, 150, 150), Grain.Wood, 0.5f, 0.3f), 0, 60, -10, 130, 120, 8);
        set.Put(WaggonClay.Socket, 0, Shelf, 0, scale: 1.24f);
        set.Put(Finds.HandMirror, 27, 22, -5, 8, 0, 176, 0.9f);
        set.Shape(c => c.Rod(Brass, 0.8f, 0.8f, 0, new(27, -3, -10), new(27, -3, -4)));
        set.Put(Finds.Picture, 10, -3, -5, 0, 0, 4, 0.7f);
        set.Put(Finds.Thread, -13, Shelf - 0.6f, 2, 20);
        set.Apart("charger-in-the-socket", WaggonClay.PluggedIn, 0, Shelf, 0, scale: 1.24f);
        for (var full = 1; full <= 4; full++)
        {
            // The lambda may run after the loop has moved on, and a for loop has one variable for
            // all its rounds. The copy keeps each stage's own number.
            var strokes = full;
            // One stroke is red; two, three and four share one green.
            set.Apart($"tablet-fills-{full}", WaggonFinds.TabletWith(c => WaggonFinds.Battery(c, new(strokes == 1 ? new(232, 84, 66) : new(140, 226, 120), Grain.None) { Glow = 0.4f }, strokes)), 6, Shelf - 0.6f, 1, 0, -10, 0, 1.1f);
        }
        // Same place, tilt and size as the filling stages, so the change from one to the other
        // does not jump.
        set.Apart("tablet-is-awake", WaggonFinds.Tablet, 6, Shelf - 0.6f, 1, 0, -10, 0, 1.1f);
    }
}
