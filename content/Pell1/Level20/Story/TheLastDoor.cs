/*
 * Plays the end of the story in three cut scenes and paints the sets they use. TheLastDoor,
 * TheDoorShuts and TheRoomRolls each schedule their movements, sounds and swaps on a clip, return
 * the scene's object, and let the clip call the script 0.1 s before its length is up.
 * BeforeTheLastDoor, Salon and IntoTheTunnel each build one set, whose background and separately
 * painted parts come out as static Paintings. A name asked for with View.Part must be given to
 * set.Apart in the same class. All three scenes use Salon, so moving something there can change
 * each of them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level20.VaultClay;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>Ring by ring it lets the light out, and she runs in.</summary>
    private SceneObject TheLastDoor()
    {
        // Seconds on the clip: the eye starts to fade at 0.9, she runs at 4.2, and the room
        // replaces the door at 6.8. Most times below are counted from these, so shifting one moves
        // what belongs to it.
        const float opens = 0.9f, runs = 4.2f, inside = 6.8f, seconds = 9.2f;
        var (door, clip) = CutScene(BeforeTheLastDoor.Ground, seconds);
        Thing[] rings = [.. BeforeTheLastDoor.Rings.Select(ring => door.Part(ring))];
        var eye = door.Part(BeforeTheLastDoor.Eye);
        var (waits, steps) = (door.Part(BeforeTheLastDoor.Waits), BeforeTheLastDoor.Runs.Select(step => door.Part(step).Hidden()).ToArray());
        clip.At(0.5f, Sound(FourNotes.Whistled).Play).Fade(eye, 0, opens, opens + 0.5f);
        foreach (var (i, ring) in rings.Reverse().Index())        // the innermost first
        {
            // Rings are taken from last to first, so the painting must be picked from the end too:
            // i = 0 needs Rings[^1]. Otherwise a ring would be set up with another ring's
            // painting.
            TurnsAbout(ring, BeforeTheLastDoor.Rings[^(i + 1)], BeforeTheLastDoor.Axle);
            // Each ring starts 0.85 s after the one before but needs 1.5 s to vanish, so
            // neighbours overlap. The first runs from 1.2 to 2.7 s.
            var at = opens + 0.3f + i * 0.85f;
            clip.At(at, Sound(VaultSounds.RingTurns).Play).Turn(ring, i % 2 == 0 ? 120 : -120, at, at + 1.4f, Ease.InOutSine).Scale(ring, 1.45f, at + 0.5f, at + 1.5f, Ease.InQuad).Fade(ring, 0, at + 1, at + 1.5f);
        }
        // The waiting figure goes at the moment the running ones take over; Build puts them all at
        // the same place, so nothing jumps.
        clip.Hide(waits, runs).Walk(steps, runs, inside - 0.5f);
        // The poses take turns during the walk, so each gets the same shift and shrinking;
        // whichever is visible is then in the right place.
        foreach (var step in steps)
            clip.Shift(step, 320, -70, runs, inside - 0.5f, Ease.InOutSine).Scale(step, 0.46f, runs, inside - 0.5f, Ease.InOutSine);
        // Nine footsteps, from 4.2 to 6.28 s; the next would fall at 6.54, after her run has ended
        // at 6.3.
        for (var at = runs; at < inside - 0.5f; at += 0.26f)
            clip.At(at, Sound(HouseSounds.Footstep1).Play);

        var room = door.Group("an armchair").Hidden();
        room.Part(Salon.Ground);
        room.Part(Salon.Blind);
        room.Part(Salon.Lamp);
        room.Part(Salon.Cup);
        room.Part(Salon.Looks);
        // The screen is black from 6.7 s, the room appears under it at 6.8, and the black lifts
        // until 7.5, so the change itself is not seen.
        clip.Fade(Black, 1, inside - 0.6f, inside - 0.1f).Show(room, inside).Fade(Black, 0, inside, inside + 0.7f).At(inside + 0.4f, Sound(StorySounds.Gramophone).Play).At(seconds - 0.1f, script.InTheArmchair);
        return door.Object;
    }

    /// <summary>The needle runs into the last groove, and behind her somebody closes the sun.</summary>
    private SceneObject TheDoorShuts()
    {
        const float seconds = 5.6f;
        var (room, clip) = CutScene(Salon.Ground, seconds);
        Thing[] closes = [.. Salon.Closes.Select(ring => room.Part(ring).Hidden())];
        room.Part(Salon.Blind);
        room.Part(Salon.Lamp);
        room.Part(Salon.Cup);
        var (looks, turns) = (room.Part(Salon.Looks), room.Part(Salon.AtTheDoor).Hidden());
        var lantern = room.Part(Salon.Lantern).Hidden();
        clip.At(0.2f, Sound(StorySounds.LastGroove).Play);
        foreach (var (i, ring) in closes.Index())
            clip.Show(ring, 1.2f + i * 0.75f).At(1.2f + i * 0.75f, Sound(VaultSounds.RingStops).Play);
        // She turns at 1.7 s, after the first ring and before the second, and the lantern lights
        // at 4.5, well after the last ring at 2.7.
        clip.Hide(looks, 1.7f).Show(turns, 1.7f).Show(lantern, 4.5f).At(4.5f, Sound(InterfaceSounds.SwitchDown).Play).At(seconds - 0.1f, script.ItWasTheLastDoor);
        return room.Object;
    }

    /// <summary>It was never a room.</summary>
    private SceneObject TheRoomRolls()
    {
        const float trembles = 0.8f, blind = 2.4f, wagon = 5.6f, waves = wagon + 1.5f, outside = 10.6f, seconds = 15.4f;
        var (stage, clip) = CutScene(Salon.Ground, seconds);
        // What belongs to the moving room goes into one group, so a single Shift shakes it all.
        // Ground is in it a second time; the still one lies behind and fills the strip that opens
        // when the group drops by 3 px.
        var carriage = stage.Group("all that rolls");
        carriage.Part(Salon.Ground);
        foreach (var ring in Salon.Closes)
            carriage.Part(ring);
        carriage.Part(Salon.Lantern);
        // The view is held in the window's frame, which lets its parts wait and leave outside it.
        // The blind is added last, to cover the rest.
        var view = carriage.Framed("window", Salon.Window);
        view.Part(Salon.Tunnel, Salon.Window.Left - 20, Salon.Window.Top - 20);
        Thing[] tiles = [.. Enumerable.Range(0, 2).Select(_ => view.Part(Salon.Tiles, Salon.Window.Left, Salon.Window.Top))];
        var sign = view.Part(Salon.Sign, Salon.Window.Left, Salon.Window.Top + 26);
        var (oneArm, allArms) = (view.Part(Salon.Wagon(1), Salon.Window.Left, Salon.Window.Top + 20), view.Part(Salon.Wagon(8), Salon.Window.Left, Salon.Window.Top + 20).Hidden());
        var shade = view.Part(Salon.Blind);
        var (lamp, cup) = (carriage.Part(Salon.Lamp), carriage.Part(Salon.Cup));
        TurnsAbout(lamp, Salon.Lamp, Salon.LampHangs);
        var (listens, holdsOn) = (carriage.Part(Salon.AtTheDoor), carriage.Part(Salon.HoldsOn).Hidden());

        clip.At(trembles, Sound(StorySounds.Rolls).Play);
        // A tremble in steps of 0.09 s: the cup jumps between -2 and 2 sideways and 0, 2, 4 down,
        // a pattern that repeats after six steps. After 2 s every fourth step also knocks the
        // whole carriage down by 3 px.
        for (var (at, i) = (trembles, 0); at < outside; at += 0.09f, i++)
        {
            clip.Shift(cup, i % 2 * 4 - 2, i % 3 * 2, at, at + 0.09f, Ease.Linear);
            if (at > 2)
                clip.Shift(carriage, 0, i % 4 == 0 ? 3 : 0, at, at + 0.09f, Ease.Linear);
        }
        // The angles are positions, not additions: 9, 4, 11, 7, 10. The lamp swings but never
        // comes back to 0, so it keeps leaning to one side. The blind moves by 290 + 40 px, its
        // own height and some more, and so clears the window.
        clip.Turn(lamp, 9, 1.4f, 2.6f, Ease.InOutSine).Turn(lamp, 4, 2.6f, 3.6f, Ease.InOutSine).Turn(lamp, 11, 3.6f, 4.8f, Ease.InOutSine).Turn(lamp, 7, 4.8f, 6, Ease.InOutSine).Turn(lamp, 10, 6, 7.4f, Ease.InOutSine)
            .Hide(listens, 2).Show(holdsOn, 2)
            .At(blind, Sound(StorySounds.BlindFlies).Play).At(blind + 0.9f, Hub.ShowAlphaText, Said(21)).Shift(shade, 0, Salon.Window.Height + 40, blind, blind + 0.35f, Ease.InQuad);
        // Yellow tiles, slowly at first.
        var wide = Salon.Tiles.Width;
        // Two equal strips take turns: one slides from 0 to -600, the other from 600 to 0, then
        // both jump back unseen because they look alike. Passes start at 0, 4.2, 6.72 s and so on,
        // and last 4.2, 2.52, 1.51, 0.91 and then 0.7 s. One strip of 600 px covers the window's
        // 540, so two are enough.
        for (var (at, i, pass) = (0f, 0, 4.2f); at < outside; at += pass, i++, pass = MathF.Max(0.7f, pass * 0.6f))
            clip.Shift(tiles[0], 0, 0, at, at).Shift(tiles[0], -wide, 0, at, at + pass, Ease.Linear).Shift(tiles[1], wide, 0, at, at).Shift(tiles[1], 0, 0, at, at + pass, Ease.Linear);
        clip.Shift(sign, Salon.Window.Width + 60, 0, 0, 0).Shift(sign, -360, 0, 4.2f, 5.1f, Ease.Linear);
        // Both trains make the same journey from -780 to 560, against the tiles, though only one
        // is visible. At 7.1 s the first is hidden and the second shown in the same spot, so the
        // other arms seem to go up at once.
        foreach (var train in new[] { oneArm, allArms })
            clip.Shift(train, -Salon.WagonWide - 20, 0, 0, 0).Shift(train, Salon.Window.Width + 20, 0, wagon, wagon + 3.4f, Ease.Linear);
        clip.Hide(oneArm, waves).Show(allArms, waves).At(wagon + 0.3f, Sound(StorySounds.OtherTrain).Play);

        var dark = stage.Group("a long black tunnel").Hidden();
        dark.Part(IntoTheTunnel.Ground);
        var lit = dark.Part(IntoTheTunnel.Carriage);
        // Scaling about the point where the rails meet keeps the carriage on them as it shrinks,
        // so it seems to drive away.
        TurnsAbout(lit, IntoTheTunnel.Carriage, IntoTheTunnel.Far);
        clip.Fade(Black, 1, outside - 0.5f, outside - 0.1f).Show(dark, outside).Fade(Black, 0, outside, outside + 0.5f)
            .Scale(lit, IntoTheTunnel.Smaller, outside, seconds - 0.4f, Ease.OutQuad).At(seconds - 0.1f, script.LastWords);
        return stage.Object;
    }
}

/// <summary>As large as it feels, when somebody behind it whistles.</summary>
internal sealed class BeforeTheLastDoor() : WideSet(centimetre: 3.5f, above: 3, far: 900)
{
    private const float Floor = 122, Y = -10, Size = 0.98f;

    /// <summary>
    /// View must stand above the paintings, for static initialisers run in the order of the text
    /// and each painting here calls it.
    /// </summary>
    private static readonly BeforeTheLastDoor View = new();
    public static Painting Ground { get; } = View.Background("light-behind-the-last-door");
    public static Painting[] Rings { get; } = [.. Enumerable.Range(0, Count).Select(i => View.Part($"ring-lets-go-{i}"))];
    public static Painting Eye { get; } = View.Part("eye-full-of-light");
    public static Painting Waits { get; } = View.Part("she-waits-for-the-last-door");
    public static Painting[] Runs { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"she-runs-in-{i}"))];

    /// <summary>Where the rings turn.</summary>
    public static readonly SKPoint Axle = new(960, 540 + Y * 3.5f);

    protected override Finish Finish { get; } = new(new SKColor(44, 26, 96), Contrast: 0.24f, Bloom: 0.5f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(112, 104, 150), new(96, 86, 128));
        s.Lamp(960, 420, 420, new(255, 214, 140), 0.8f, reach: 1000, size: 200);
        s.Lamp(300, 60, 1200, new(214, 206, 255), 0.7f, reach: 1400, size: 200);
        s.OnBack(p => p.Fill(Whole, new(70, 60, 104)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Stones(new(new(128, 118, 154), Grain.Stone, 1, 0.4f, 0.3f) { IsMatt = true }, 0, Floor, 60, 620, 260, 52);
        set.Shape(c =>
        {
            // Panels of 83 stand 84 apart and leave a joint of 1. Eight of them, from -294 to 294,
            // are centred, and the lowest row comes down to the floor.
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 8; i++)
                    c.Block(new(new(100, 94, 136), Grain.Metal, 1, 0.5f), new(i * 84 - 294, Floor - 42 - row * 84, -40), new(83, 83, 8), 1.4f);
            foreach (var side in AnimalParts.Sides)
                c.Block(Steel.Lit(0.2f), new(side * 42, Floor - 0.4f, 70), new(7, 3, 260), 0.8f);
        });
        set.Put(Frame, 0, Y, -22, scale: Size);
        set.Shape(c =>        // a room, far too friendly
        {
            // Five discs, each smaller, lighter and 0.4 nearer than the last, make a glow that
            // brightens towards the middle. The nearer place keeps a small disc from vanishing
            // behind a larger one. The last colour is 248, 190, 128, so the byte casts don't
            // overflow.
            foreach (var (step, radius) in new[] { 124f, 108, 92, 76, 60 }.Index())
                c.Flat(new(new((byte)(236 + step * 3), (byte)(142 + step * 12), (byte)(76 + step * 13)), Grain.None) { Glow = 0.26f }, 0, radius, -17 + step * 0.4f, 2);
            c.Ball(new(new(190, 96, 64), Grain.None), new(0, 94, -14.6f), new Vector3(68, 11, 1.4f));
        });
        // Rings, eye and frame share x, y and scale, which gives them one centre. Axle is that
        // point in pixels, 540 - 10 * 3.5 = 505, so a new Y moves both.
        for (var i = 0; i < Count; i++)
            set.Apart($"ring-lets-go-{i}", Ring(i), 0, Y, -12, scale: Size);
        set.Apart("eye-full-of-light", EyeLit, 0, Y, -8, scale: Size);
        set.Apart("she-waits-for-the-last-door", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-12, -104, 20), RightHand = new(12, -104, 20), Look = 6 }), -96, Floor - 1, 110, 156);
        for (var i = 0; i < 3; i++)
            set.Apart($"she-runs-in-{i}", Puppets.Velmira.In(Pose.Run[i]), -96, Floor - 1, 110, 150);
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(p => p.PutAt(Salon.Armchair.Seen(-20, 6), 960, 868, 3.1f));
        s.InAir(p => p.Glow(960, 500, 620, new(255, 206, 130), 0.08f));
    }
}

/// <summary>An armchair, a lamp, a gramophone. All that a trap needs is a cushion.</summary>
internal sealed class Salon() : WideSet(Centimetre, above: 3, far: Far)
{
    private const float Centimetre = 3.9f, Far = 620, Floor = 116, DoorX = -128, DoorY = 18, Back = -110;

    /// <summary>How much higher the back wall is seen, for one looks down a little.</summary>
    private const float Tilt = 5.8f;

    /// <summary>How large a centimetre is at the back wall.</summary>
    private const float There = Centimetre * Far / (Far - Back);

    private static readonly Material
        Wood = new(new(142, 78, 56), Grain.Wood, 1, 0.4f, 0.15f), Velvet = Makings.Cloth(new(172, 52, 66)), Moss = Makings.Cloth(new(70, 116, 96)), Smooth = new(new(78, 74, 112), Grain.Metal, 1, 0.3f, 0.3f);

    private static readonly Salon View = new();
    public static Painting Ground { get; } = View.Background("armchair-and-gramophone");
    public static Painting Looks { get; } = View.Part("she-looks-for-father");
    public static Painting AtTheDoor { get; } = View.Part("she-looks-for-a-handle");
    public static Painting HoldsOn { get; } = View.Part("she-holds-on");
    public static Painting Lamp { get; } = View.Part("lamp-that-leans");
    public static Painting Cup { get; } = View.Part("cup-that-trembles");
    public static Painting Lantern { get; } = View.Part("green-lantern");
    public static Painting Blind { get; } = View.Part("blind-of-the-carriage");
    public static Painting[] Closes { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"door-closes-{i}"))];

    /// <summary>In pixels of the picture.</summary>
    public static readonly SKRectI Window = SKRectI.Create(1086, 180, 540, 290);

    /// <summary>Where the lamp hangs.</summary>
    public static readonly SKPoint LampHangs = new(960 + 6 * Centimetre, 30);

    /// <summary>
    /// Width of the cutout and also the distance a train waits to the left of the window, so a
    /// wider train still starts unseen.
    /// </summary>
    public const int WagonWide = 760;

    protected override Finish Finish { get; } = new(new SKColor(64, 24, 66), Contrast: 0.24f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(98, 84, 118), new(80, 68, 100));
        s.Lamp(984, 210, 130, new(255, 210, 136), 0.9f, reach: 700, size: 60);
        s.Lamp(990, 560, 210, new(255, 196, 104), 1.5f, reach: 520, size: 60);        // out of the gramophone
        s.Lamp(440, 560, -200, new(150, 140, 255), 0.6f, reach: 600, size: 120);
        s.OnBack(p => p.Fill(Whole, new(70, 38, 50)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 22;
        set.Boards(Wood.Lit(-0.16f), 0, Floor, 20, 700, 280, 5, 9);
        set.Shape(c =>
        {
            for (var i = 0; i < 17; i++)        // panels, as in a ship or a train
                c.Block(Wood.Lit(i % 2 * 0.05f), new(i * 42 - 336, -20, Back - 6), new(41.4f, 290, 8), 1.2f);
            c.Rod(Makings.Brass, 2.4f, 2.4f, 0, new(-330, 46, Back), new(330, 46, Back));
            c.Block(Moss.Lit(-0.1f), new(0, 84, Back), new(680, 66, 4), 1);
            c.Block(Moss, new(20, Floor - 1, 10), new(300, 2.4f, 120), 1);        // a rug
            // The window is given in pixels, and this turns it into centimetres on the back wall.
            // There is 3.9 * 620 / 730, about 3.31 px, so the middle is at x 396 / 3.31 = 119.6
            // and y -215 / 3.31 + 5.8 = -59.1. The built window thus follows when Window changes.
            var (x, y) = ((Window.MidX - 960) / There, (Window.MidY - 540) / There + Tilt);
            var (wide, high) = (Window.Width / There, Window.Height / There);
            c.Block(new(new(30, 26, 46), Grain.None), new(x, y, Back), new(wide, high, 1), 0.4f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(Makings.Brass, new(x + side * (wide / 2 + 3), y, Back + 1), new(6, high + 12, 6), 2);
                c.Block(Makings.Brass, new(x, y + side * (high / 2 + 3), Back + 1), new(wide + 12, 6, 6), 2);
            }
        });
        set.Put(Frame, DoorX, DoorY, Back + 2, scale: 0.66f);
        set.Shape(c =>
        {
            // The same frame as the door's, so the view lies inside it. Disc, floor and rails step
            // forward from z 3 to 5, or they would hide one another.
            using var way = c.At(DoorX, DoorY, Back + 2, scale: 0.66f);
            c.Flat(new(new(126, 112, 176), Grain.None) { Glow = 0.25f }, 0, 126, 3, 2);
            using (c.At(0, 0, 4))                            // the way she came: a floor, and two rails
                c.Cut(new(new(92, 80, 140), Grain.None), "M-116 48L116 48C100 98 54 125 0 125C-54 125 -100 98 -116 48Z", 2, 0.4f);
            foreach (var side in AnimalParts.Sides)
                c.Rod(new(new(176, 166, 206), Grain.None), 1.4f, 3, 0, new(side * 12, 50, 5), new(side * 44, 112, 5));
        });
        for (var i = 0; i < 3; i++)
        {
            // The rings reach from 84 to 127, 42 to 85 and 0 to 43. Each overlaps the next by 1,
            // and the outermost passes the view's 126, so nothing of it shows once all are shut.
            var (inner, outer, z) = (i == 2 ? 0 : 84 - i * 42, 127 - i * 42, 8 + i * 3);
            set.Apart($"door-closes-{i}", new(c => c.Flat(Smooth.Lit(i * 0.05f), inner, outer, z, 5)), DoorX, DoorY, Back + 2, scale: 0.66f);
        }
        set.Apart("blind-of-the-carriage", new(c =>
        {
            var (wide, high) = (Window.Width / There, Window.Height / There);
            c.Block(Velvet.Lit(-0.1f), default, new(wide - 0.6f, high - 0.6f, 2), 0.5f);
            for (var i = 0; i < 4; i++)
                c.Block(Velvet.Lit(0.1f), new(i * wide / 4 - wide * 0.375f, 0, 0.8f), new(wide / 8, high - 0.6f, 1), 0.3f);
            c.Rod(Makings.Brass, 1, 1, 0, new(-wide / 2 + 2, high / 2 - 3, 1.6f), new(wide / 2 - 2, high / 2 - 3, 1.6f));
        }), (Window.MidX - 960) / There, (Window.MidY - 540) / There + Tilt, Back + 2);
        set.Put(Armchair, 112, Floor, -18, -24);
        set.Put(Table, 14, Floor, -34);
        set.Put(Gramophone, 12, Floor - 62, -36, -14);
        // The table's top is 61 above the floor, where the cup stands; it is painted apart because
        // it has to tremble.
        set.Apart("cup-that-trembles", Coffee, 40, Floor - 61, -18, 30, scale: 1.2f);
        set.Put(Finds.Books, 176, Floor, 20, 20);
        // The 6 at the end of this call is also in LampHangs, 960 + 6 * 3.9 = 983.4, about which
        // the lamp turns. Change both together.
        set.Apart("lamp-that-leans", new(c =>
        {
            c.Rod(Makings.Brass, 0.9f, 0.9f, 0, new(0, -20, 0), new(0, 34, 0));
            c.Turned(Velvet, "M0 32L6 32L26 52L25 53L0 36Z", 0.6f);
            c.Ball(new(new(255, 226, 160), Grain.None) { Glow = 1 }, new(0, 52, 0), new Vector3(10, 7, 10));
        }), 6, -138, -20);
        set.Put(LanternArm, 214, -50, Back + 4);
        // Only the light is painted apart, at the arm's own place, so the dark lantern belongs to
        // the room and the light can come on later.
        set.Apart("green-lantern", new(c => c.Ball(new(new(126, 255, 170), Grain.None) { Glow = 1 }, new(0, 8, 8), new Vector3(4.4f, 6, 4.4f))), 214, -50, Back + 4);
        set.Apart("she-looks-for-father", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-24, -92, 16), RightHand = new(30, -116, 24), RightGrip = 0, Look = -16, Face = Feeling.Worried }), -76, Floor - 1, 24, 48);
        set.Apart("she-looks-for-a-handle", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-18, -128, 32), RightHand = new(20, -112, 30), Grip = 0, Look = -34, Face = Feeling.Worried }), -184, Floor - 1, -20, 96);
        set.Apart("she-holds-on", Puppets.Velmira.In(Pose.Standing with { Lean = -6, Tilt = -8, LeftHand = new(-48, -118, 6), RightHand = new(48, -104, 10), Grip = 0, Look = 26, Face = Feeling.Surprised, LeftFoot = (new(-20, -8, 4), 0), RightFoot = (new(16, -8, -4), 0) }), -70, Floor - 1, 16, 24);
    }

    /// <summary>Cold and green, whenever he speaks.</summary>
    private static Sculpture LanternArm { get; } = new(c =>
    {
        c.Bend(Makings.Dark, 1.2f, 1.2f, 0, new(0, -6, 0), new(0, -9, 6), new(0, -3, 8));
        using (c.At(0, 0, 8))
        {
            c.Turned(Makings.Dark, "M0 -2L6 0L5 2L0 2Z", 0.4f);
            c.Turned(Makings.Dark, "M0 15L6 15L6 17.4L0 17.4Z", 0.4f);
            foreach (var at in Makings.Circle(4, 5.4f, 2))
                c.Rod(Makings.Dark, 0.5f, 0.5f, 0, at, at + new Vector3(0, 13, 0));
        }
    });

    /// <summary>Somebody has sat in it for seven years, on and off.</summary>
    public static Sculpture Armchair { get; } = new(c =>
    {
        foreach (var x in AnimalParts.Sides)
            foreach (var z in AnimalParts.Sides)
                c.Rod(Makings.Walnut, 3, 2, 0, new(x * 30, -14, z * 26), new(x * 32, 0, z * 29));
        c.Block(Velvet, new(0, -24, 0), new(84, 24, 70), 7);
        c.Block(Velvet.Lit(0.12f), new(0, -40, 6), new(56, 16, 58), 7);
        c.Block(Velvet, new(0, -70, -26), new(74, 84, 22), 11);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Velvet, new(side * 38, -46, 2), new(18, 30, 66), 8);
            c.Rod(Velvet.Lit(0.08f), 10, 10, 0, new(side * 38, -60, -22), new(side * 38, -60, 30));
            c.Ball(Velvet, new(side * 36, -88, -16), new Vector3(9, 22, 15));
        }
        // Integer division and remainder set the buttons in two rows: three at -20, 0, 20, then
        // two between them at -10 and 10, 20 lower.
        for (var i = 0; i < 5; i++)
            c.Ball(Makings.Brass, new(i % 3 * 20 - 20 + i / 3 * 10, -92 + i / 3 * 20, -14.6f), 1.8f);
    });

    /// <summary>Thin china: one hears it before one sees it.</summary>
    private static Sculpture Coffee { get; } = new(c =>
    {
        Material china = Makings.Glaze(new(228, 216, 206));
        c.Turned(china, "M0 0L5 0L8.6 -1.6L8.6 -2.2L4 -1.4L0 -1.4Z", 0.3f);
        c.Turned(china.Lit(0.04f), "M0 -1L3 -1L4.6 -4L5.6 -9L0 -9Z", 0.4f);
        // Hollows the cup from -7 up past its rim at -9; going a little over leaves no skin on
        // top. The coffee then ends at -7.4, just above the hollow's floor.
        c.Turned(Makings.Dark, "M0 -7L4.8 -7L4.8 -9.2L0 -9.2Z", cut: true);
        c.Turned(new(new(96, 52, 40), Grain.None, 1, 0, 0.8f), "M0 -6L4.4 -6L4.6 -7.4L0 -7.4Z", 0.2f);
        c.Hoop(Makings.Brass, -8.7f, 5.5f, 0.35f);
        c.Bend(china, 0.7f, 0.6f, 0, new(4.6f, -7.6f, 0), new(8.4f, -7.4f, 0), new(8, -4, 0), new(4, -3.6f, 0));
    });

    private static Sculpture Table { get; } = new(c =>
    {
        c.Turned(Makings.Walnut, "M0 0L20 0L18 -3L5 -6L4 -40L8 -54L0 -54Z", 0.8f);
        c.Turned(Makings.Walnut.Lit(0.1f), "M0 -56L46 -56L46 -61L0 -61Z", 1);
    });

    /// <summary>It whistles four notes, and has never had lips.</summary>
    private static Sculpture Gramophone { get; } = new(c =>
    {
        c.Block(Makings.Walnut, new(0, -9, 0), new(42, 18, 38), 2);
        c.Block(Makings.Brass, new(0, -2, 0), new(45, 3, 41), 1);
        c.Turned(Makings.Dark, "M0 -19L17 -19L17 -20.6L0 -20.6Z", 0.2f);
        c.Turned(Makings.Glaze(new(206, 66, 74)), "M0 -20L5 -20L5 -21.2L0 -21.2Z", 0.2f);
        c.Bend(Makings.Brass, 1.6f, 2.4f, 0, new(7, -22, 7), new(17, -25, 2), new(20, -32, -12), new(8, -42, -16), new(0, -44, -8));
        // Turned makes round bodies about the upright axis, so the frame is tipped by 74 degrees
        // to point the horn forward. The lit lining lies within the brass.
        using (c.At(0, -45, -8, 0, 74))
        {
            c.Turned(Makings.Brass.Lit(0.12f), "M2 0L3.4 0L6 14L13 26L26 35L25 36.4L12 28L4.6 15Z", 0.4f);
            c.Turned(new(new(255, 206, 112), Grain.None) { Glow = 0.8f }, "M0 2L2 2L5 15L11 25L0 18Z", 0.3f);
        }
        c.Bend(Makings.Steel, 0.9f, 0.9f, 0, new(21, -9, 4), new(29, -9, 4), new(29, -3, 4));
    });

    /// <summary>What a station looks like when one leaves it.</summary>
    public static Painting Tiles { get; } = Cutout.Of("tiles-that-move", 600, 336, p =>
    {
        p.Fill(new SKRect(0, 0, 600, 336), new SKColor(196, 150, 70));
        // Eight tiles of 75 and six rows of 56 fill 600 by 336 exactly. Each keeps 2 px free on
        // every side, so the joint is 4 px wide even where two strips meet, and the seam is not
        // seen.
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 8; i++)
                p.Plate(new SKRect(i * 75 + 2, row * 56 + 2, i * 75 + 73, row * 56 + 54), new(row == 2 ? new(86, 136, 104) : new(236, 194, 104), Grain.Plaster, 1, 0.2f, 0.4f), 4, 2);
    }, brightness: 1);

    public static Painting Tunnel { get; } = Cutout.Of("dark-behind-the-tiles", 580, 330, p => p.Fill(new SKRect(0, 0, 580, 330), new SKColor(32, 28, 50)), brightness: 1);

    /// <summary>An order, and a question.</summary>
    public static Painting Sign { get; } = Cutout.Of("sign-that-flies-by", 270, 170, p => p.PutAt(Orders.Of("walk"), 96, 84, 3.1f, Footing.Free), brightness: 1);

    /// <summary>Three crates that travel the other way. Somebody in one of them has seen her.</summary>
    public static Painting Wagon(int arms) => arms == 1 ? OneArmWaves : AllArmsWave;

    /// <summary>
    /// Made once each. Wagon returns this one for 1 and the other for any other number.
    /// </summary>
    private static Painting OneArmWaves { get; } = Crates(1);
    private static Painting AllArmsWave { get; } = Crates(8);

    private static Painting Crates(int arms) => Cutout.Of($"three-crates-{arms}", WagonWide, 270, p => p.PutAt(new Sculpture(c =>
    {
        Material crate = new(new(190, 132, 78), Grain.Wood, 1, 0.7f), rust = Makings.Glaze(new(206, 84, 56)), pale = Makings.Glaze(new(246, 206, 178));
        c.Block(Iron, new(0, -8, 0), new(246, 7, 40), 1);
        foreach (var x in new[] { -92f, -64, 64, 92 })
            c.Ring(Steel, new(x, 0, 20), 6, 2.6f);
        foreach (var (i, x) in new[] { -76f, 2, 80 }.Index())
        {
            c.Block(crate.Lit(-0.4f), new(x, -32, -3), new(54, 40, 30), 1);
            foreach (var y in new[] { -16f, -29, -42 })
                c.Block(crate.Lit(i * 0.05f), new(x, y, 14), new(57, 8.4f, 4), 1);
            foreach (var side in AnimalParts.Sides)
                c.Block(crate.Lit(0.1f), new(x + side * 26, -31, 16), new(6, 42, 4), 1);
        }
        c.Feather(Makings.Glaze(new(236, 98, 84)), new(6, -49, 16), new(16, -60, 18), new(0, 0, 1), 2.4f);
        c.Ball(new(new(255, 206, 120), Grain.None) { Glow = 0.9f }, new(80, -36, 15), 3.4f);
        for (var i = 0; i < arms; i++)
        {
            // Arms stand 6 apart in the first crate, from -97 to -55, and lean outwards from -9.1
            // to 9.1 like a fan. A single arm is the leftmost of them.
            var (x, lean) = (-97 + i * 6f, (i - 3.5f) * 2.6f);
            var high = 70 + i * 5 % 3 * 4;
            c.Bend(rust, 3.2f, 1.3f, 0, new(x, -44, 12), new(x + lean * 0.5f, -56, 18), new(x + lean, -high, 19), new(x + lean + 5, -high - 7, 18), new(x + lean + 9, -high - 2, 18));
            c.Ball(pale, new(x + lean * 0.6f, -58, 21), 1.4f);
            c.Ball(pale, new(x + lean * 0.8f, -64, 21), 1.2f);
        }
    }), WagonWide / 2f, 238, 2.8f, Footing.Free), brightness: 1);
}

/// <summary>A lit window, and a bun in it, on their way to somewhere without a plate.</summary>
internal sealed class IntoTheTunnel() : WideSet(centimetre: 3.4f, above: 3, far: 900)
{
    /// <summary>Where the rails lie, and where the walls end and the vault begins.</summary>
    private const float Floor = 110, Spring = -20;

    /// <summary>How small the carriage gets, and how far away it is then.</summary>
    public const float Smaller = 0.36f;

    /// <summary>The middle of its round window.</summary>
    private const float Pane = -100;

    /// <summary>
    /// The depth at which the carriage would look 0.36 as large. Size goes with 1 / (900 - z), and
    /// it stands at z 60, which makes 840; 840 / 0.36 is about 2333, so z is about -1433. The 900
    /// is also in the constructor and the 60 in Build, and they must agree.
    /// </summary>
    private const float Last = 900 - 840 / Smaller;

    private static readonly IntoTheTunnel View = new();
    public static Painting Ground { get; } = View.Background("long-black-tunnel");
    public static Painting Carriage { get; } = View.Part("lit-carriage");

    /// <summary>Where all rails meet.</summary>
    public static readonly SKPoint Far = new(960, 380);

    protected override Finish Finish { get; } = new(new SKColor(22, 22, 74), Contrast: 0.2f, Bloom: 0.8f, Corners: 0.55f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(150, 142, 190), new(128, 114, 162));
        s.Lamp(960, 330, 1100, new(255, 206, 150), 1.1f, reach: 1800, size: 160);
        s.OnBack(p => p.Fill(Whole, new(16, 16, 38)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(c =>
        {
            for (var z = 670f; z > -2000; z -= 130)
            {
                // Twenty stones of 9 degrees make the half circle, their middles from -85.5 to
                // 85.5. At radius 170 one step is 26.7 long, which leaves a thin joint beside the
                // 26.4 of a stone.
                for (var i = 0; i < 20; i++)        // a vault on straight walls
                    using (c.At(0, Spring, z, 0, 0, i * 9 - 85.5f))
                        c.Block(Warmed(new(104, 94, 140), z).Lit(i * 3 % 5 * 0.03f - 0.06f), new(0, -170, 0), new(26.4f, 26, 126), 3);
                c.Bend(Warmed(new(128, 104, 122), z), 6, 6, 0, [.. Enumerable.Range(0, 13).Select(i => MathF.SinCos(i * MathF.PI / 12)).Select(at => new Vector3(-at.Cos * 156, Spring - at.Sin * 156, z - 64))]);
                foreach (var side in AnimalParts.Sides)
                    for (var row = 0; row < 3; row++)
                        c.Block(Warmed(new(104, 94, 140), z).Lit(row % 2 * 0.06f - 0.03f), new(side * 170, Spring + 24 + row * 46, z + row % 2 * 40), new(26, 44, 126), 3);
                c.Block(Warmed(new(70, 64, 100), z) with { IsMatt = true }, new(0, Floor + 16, z), new(340, 12, 128), 2);
            }
            for (var z = 500f; z > -2000; z -= 390)
            {
                c.Block(Iron, new(153, Spring + 4, z), new(8, 46, 24), 3);
                c.Ball(new(new(110, 240, 170), Grain.None) { Glow = 0.8f }, new(147, Spring - 6, z), new Vector3(5, 8, 8));
            }
            // Rails are laid in lengths of 200 because each piece has one material; a single long
            // rod could not grow warmer with distance.
            foreach (var side in AnimalParts.Sides)
                for (var z = 740f; z > -2000; z -= 200)
                    c.Rod(Warmed(new(150, 146, 178), z), 3, 3, 0, new(side * 44, Floor, z), new(side * 44, Floor, z - 200));
            for (var z = 740f; z > -2000; z -= 60)
                c.Block(Warmed(new(120, 80, 66), z), new(0, Floor + 5, z), new(124, 6, 20), 1);
        });
        set.Put(Orders.Of("walk"), -136, 0, 100, 46, scale: 0.8f);
        set.Apart("lit-carriage", new(c =>
        {
            var paint = Makings.Glaze(new(158, 46, 60)) with { Gloss = 0.2f };
            using (c.At(0, -14, -40))
                c.Cut(paint, "M-76 0L-76 -112C-74 -168 74 -168 76 -112L76 0Z", 90, 9);
            // Nodding by 90 turns the round body's axis towards the viewer, so it cuts a round
            // pocket that ends at z 6 - 32 = -26. The lit disc closes it at the back, and she
            // stands between.
            using (c.At(0, Pane, 6, nod: 90))
                c.Turned(Makings.Dark, "M0 -32L39 -32L39 32L0 32Z", cut: true);
            c.Bend(Makings.Brass, 2.6f, 2.6f, 0, new(-70, -122, 4), new(-58, -143, 4), new(0, -155, 4), new(58, -143, 4), new(70, -122, 4));
            for (var i = 0; i < 16; i++)
                c.Ball(Makings.Brass, new(i % 8 * 18 - 63, i < 8 ? -52 : -24, 5), new Vector3(1.8f, 1.8f, 1.2f));
            c.Raise(Makings.Brass, "7", new(0, -31, 5), 16, 1);
            c.Block(Makings.Brass, new(0, -46, 5), new(154, 5, 4), 1);
            c.Block(Iron, new(0, -12, -30), new(120, 12, 80), 3);
            using (c.At(0, Pane, 6))
            {
                c.Flat(Makings.Brass, 38, 46, 0, 7);
                c.Flat(new(new(255, 214, 136), Grain.None) { Glow = 0.9f }, 0, 40, -34, 3);
            }
            // She is cut at 113, which comes to 40 - 113 * 0.9 = -61.7. The brass ring covers -62
            // to -54 there, so the cut edge is hidden behind it.
            using (c.At(0, Pane + 140, -10, scale: 0.9f))
                c.Put(AtTheWindow);
            foreach (var side in AnimalParts.Sides)
            {
                c.Ball(new(new(255, 90, 74), Grain.None) { Glow = 0.9f }, new(side * 62, -58, 6), 5);
                c.Block(Steel.Lit(-0.2f), new(side * 44, -11, 8), new(9, 18, 14), 3);
            }
        }), 0, Floor, 60);
    }

    /// <summary>She looks back, as far as there is a window.</summary>
    private static Sculpture AtTheWindow { get; } = Puppets.Velmira.In(Pose.Standing with { Tilt = 5, Face = Feeling.Worried }, (c, _) => c.CutBelow(-113));

    /// <summary>The last that is seen of it is its light, on sleepers and walls.</summary>
    private static Material Warmed(SKColor colour, float z)
    {
        // Warmth is 1 at z Last + 120, about -1313, and falls to 0 over 720 each way. A stone at z
        // -760 gets 1 - 553 / 720, about 0.23, so its red goes from 104 to 129. The limit at 0
        // leaves stones further off in their own colour.
        var near = MathF.Max(0, 1 - MathF.Abs(z - Last - 120) / 720);
        byte Mix(byte from, int to) => (byte)(from + (to - from) * near);
        return new(new(Mix(colour.Red, 214), Mix(colour.Green, 208), Mix(colour.Blue, 118)), Grain.Stone, 1, 0.6f) { Glow = near * 0.2f };
    }
}
