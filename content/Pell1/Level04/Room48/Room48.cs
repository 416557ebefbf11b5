/*
 * Paints the hotel room twice, with the curtains shut at dusk and with the evening let in, and the
 * parts that change in the open room. The static Day and Dusk are the same class with another
 * isOpen, and the paintings are drawn from them. Furnish does the work in order: light, then walls
 * and window, curtains, furniture, and last the light in the air. Things that come in two states
 * share one place, so that the part covers what is on the ground. Part names must match between
 * the static properties and Furnish.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Sage, rose and brass. Clean and empty, but somebody has mended everything.</summary>
/// <param name="isOpen">Whether the curtains let the evening in.</param>
internal sealed class Room48(bool isOpen) : Room
{
    private const float Floor = 800;

    /// <summary>
    /// Shared by the glass, the open curtains and the evening beam. The shut curtains and the blade
    /// of light have numbers of their own and must be moved by hand.
    /// </summary>
    private static readonly SKRect Window = new(330, 166, 610, 590);
    private static readonly SKColor Sun = new(255, 206, 124);

    /// <summary>
    /// Made after Window and Sun and before the paintings, because static fields are set from top
    /// to bottom and the paintings are taken from these two.
    /// </summary>
    private static readonly Room48 Day = new(isOpen: true), Dusk = new(isOpen: false);

    public static Painting Shut { get; } = Dusk.Background("room-48");
    public static Painting Open { get; } = Day.Background("room-48-open");
    public static Painting WardrobeOpen { get; } = Day.Part("room-48-wardrobe-open");
    public static Painting MiniBarOpen { get; } = Day.Part("room-48-mini-bar-open");
    /// <summary>The receiver beside the telephone, and where it belongs.</summary>
    public static Painting ReceiverOff { get; } = Day.Part("room-48-receiver-off");
    /// <summary>
    /// Asked of Day like the other parts, since they are laid over the open room. The receiver that
    /// lies beside the telephone is a part only there; at dusk it is painted into the ground.
    /// </summary>
    public static Painting ReceiverOn { get; } = Day.Part("room-48-receiver-on");

    protected override Stage Stage { get; } =
        new(Left: 214, Ceiling: 84, Right: 1694, Floor: Floor) { Eye = new SKPoint(960, 420) };

    /// <summary>
    /// The tone of the finish depends on isOpen, while contrast, bloom, corners and grain are the
    /// same for both rooms.
    /// </summary>
    protected override Finish Finish { get; } = new(isOpen ? new SKColor(96, 36, 74) : new SKColor(50, 30, 84), Contrast: 0.26f,
        Bloom: 0.5f, Corners: 0.45f, Grain: 2.4f);

    /// <summary>
    /// One place for the shut and the open mini bar; both are also turned by 8, so that the open
    /// one comes to lie right over the other.
    /// </summary>
    private static readonly SKRect MiniBarPlace = new(352, 668, 596, 862);

    /// <summary>
    /// Cut to the panes of Window and normalized, so only the direction of the three numbers counts
    /// and not their length.
    /// </summary>
    private static Beam Evening { get; } =
        new(Windows.Panes(Window), System.Numerics.Vector3.Normalize(new(0.8f, 0.3f, 0.5f)), new(255, 150, 78), 1);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = isOpen ? (new(134, 106, 128), new(118, 90, 112)) : (new(96, 86, 122), new(88, 76, 110));
        // Stands at the middle of the window, (330 + 610) / 2 = 470. With the curtains shut it
        // shrinks to a weak glow that reaches 240 instead of 620.
        s.Lamp(470, 330, isOpen ? 420 : 160, isOpen ? new(255, 158, 80) : Sun, isOpen ? 2.1f : 0.4f, reach: isOpen ? 620 : 240, size: 300);
        s.Lamp(1560, 260, 760, isOpen ? new(226, 168, 164) : new(150, 176, 236), isOpen ? 0.6f : 0.42f, reach: 760, size: 160);
        s.Lamp(700, 300, 780, new(255, 196, 164), isOpen ? 0.62f : 0.3f, reach: 640, size: 260);
        s.Lamp(1480, 420, 420, isOpen ? new(255, 170, 130) : new(176, 164, 230), isOpen ? 0.3f : 0.66f, reach: 300, size: 60);
        // The open room gets a real beam through the panes. The shut one gets none, so two small
        // lamps stand in for the light that the slit would throw.
        if (isOpen)
            s.Beam(Evening);
        else
        {
            s.Lamp(600, 560, 760, new(255, 190, 120), 1.1f, reach: 260, size: 60);      // what the curtain throws back: on the trunk
            s.Lamp(960, 640, 620, new(255, 186, 140), 0.6f, reach: 420, size: 90);       // and on the floor
        }

        Shell(s);
        // The lighthouse sits at shares of the pane, so it keeps its place in the view if Window
        // is resized; the ferry keeps its size of 40.
        s.Window(Window, HotelMaterials.Cherry, (p, r) =>
        {
            p.Dusk(r, 0.3f, 0.66f);
            p.Lighthouse(new SKPoint(r.Left + r.Width * 0.76f, r.Top + r.Height * 0.68f), r.Width * 0.0045f);
            p.Ferry(r.Left + r.Width * 0.4f, r.Top + r.Height * 0.7f, 40);
        });
        Curtains(s);
        s.StandIn(MiniBarPlace, RoomFurniture.MiniBar(isOpen: false), turned: 8);
        s.ApartBehind("room-48-mini-bar-open", () => s.StandIn(MiniBarPlace, RoomFurniture.MiniBar(isOpen: true), turned: 8));
        s.PutIn(Finds.Vase, 520, 641, 206, 1.9f);
        s.HangIn(new SKRect(770, 196, 1000, 366), RoomFurniture.Harbour);
        foreach (var x in new[] { 700f, 1070 })
            s.HangIn(new SKRect(x - 24, 300, x + 24, 400), RoomFurniture.Sconce);
        s.Furnish(Belongings.Bed, 883, 220);
        // From afar no more than a few scratches, but the only ones in the room.
        var panel = s.Stage.FromPicture(new SKRect(774, 548, 994, 612), 35);
        // The depth of 35 has to be the same as in FromPicture above, which turns the picture's
        // rectangle into one on that plane. With two depths the scratches would miss the bed.
        s.On(s.Stage.Facing(35), panel, p => Scratches.Paint(p, panel, new(70, 28, 20)));
        s.Furnish(RoomFurniture.Nightstand, 1162, 40, turned: -4);
        s.PutIn(RoomFurniture.Lamp, 1112, 590, 34);
        s.PutIn(HotelTelephone.Body, 1190, 590, 56, 2.15f);
        // Only the open room needs the receiver as something that can go away when it is hung up.
        // In the shut room it stays part of the ground.
        if (isOpen)
            s.Apart("room-48-receiver-off", ReceiverBeside);
        else
            ReceiverBeside();
        // Same place, depth and scale as the telephone's body, so the receiver lands on it.
        s.Apart("room-48-receiver-on", () => s.PutIn(HotelTelephone.HungUp, 1190, 590, 56, 2.15f));
        s.PutIn(Luggage.Waiting, 1391, 236, 36, 1.9f);
        s.Furnish(RoomFurniture.Wardrobe(isOpen: false), 1391, 50, turned: -7);
        s.ApartBehind("room-48-wardrobe-open", () => s.Furnish(RoomFurniture.Wardrobe(isOpen: true), 1391, 50, turned: -7));
        s.Furnish(RoomFurniture.Chair, 1420, 380, turned: -38, centimetre: 2.5f);
        LeftBehind(s);
        // The shut room ends here with its one blade of light; shafts and motes belong to the
        // beam, which it does not have.
        if (!isOpen)
        {
            Blade(s);
            return;
        }
        s.Shafts(Evening, 0.36f);
        s.Motes(new SKRect(420, 200, 1300, 960), 120, Sun);

        // A local function, so it can be called above although it stands after the return. It
        // keeps both ways of placing the receiver the same.
        void ReceiverBeside() => s.PutIn(HotelTelephone.Receiver, 1140, 590, 70, 2.15f, 40);
    }

    private static void Shell(Scenery s)
    {
        s.Floor((p, r) => p.Planks(r, HotelMaterials.Cherry.Lit(-0.1f), 82));
        s.Rug(new SKRect(480, 360, 1420, 560), new(150, 66, 82), new(232, 182, 140), Prints.Pineapple);
        s.Ceiling((p, r) => p.Shape(r, HotelMaterials.PaleMarble.Lit(-0.06f), depth: 0.2f));
        s.Walls((p, r) =>
        {
            p.Shape(r, HotelMaterials.Sage, depth: 0.4f);
            // A pattern of 54: a pale band 25 wide, then a thin gold line at 39, about the middle
            // of the 29 that are left. The mouldings come afterwards and cover the ends of the
            // stripes.
            for (var x = r.Left; x < r.Right; x += 54)
            {
                p.Fill(new SKRect(x, r.Top, x + 25, r.Bottom), HotelMaterials.Sage.Color.Lit(0.2f).Fade(0.55f));
                p.Line(x + 39, r.Top, x + 39, r.Bottom, HotelMaterials.Gold.Color.Fade(0.4f), 2.4f);
            }
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 26), HotelMaterials.PaleMarble);
            p.Moulding(new SKRect(r.Left, r.Bottom - 44, r.Right, r.Bottom), HotelMaterials.Cherry);
        });
        s.On(s.Stage.RightWall, new SKRect(20, 200, 460, Floor),
            p => p.Door(new SKRect(110, 290, 320, Floor), HotelMaterials.Cherry.Lit(0.06f), panels: 3));
    }

    private void Curtains(Scenery s)
    {
        if (isOpen)
        {
            s.Curtains(Window, 690, HotelMaterials.RoseCloth, HotelMaterials.Gold);
            return;
        }
        s.On(s.Stage.Facing(60), new SKRect(220, 80, 720, 730), p =>
        {
            // The two cloths leave a gap from 468 to 482. The dark fill further down runs from 466
            // to 484 and closes it, and the slit of light is painted on top of that.
            foreach (var r in new[] { new SKRect(262, 122, 468, 690), new SKRect(482, 122, 688, 690) })
            {
                using var cloth = Paths.Box(r);
                p.Shadow(r, 14, 0.7f);
                p.Shape(r, HotelMaterials.RoseCloth.Lit(-0.1f), upright: true);
                // The folds run down to 700 but the cloth ends at 690, so they are clipped to it.
                // Nine folds, 23 apart, take turns between shade and light.
                using (p.Inside(r))
                    for (var i = 0; i < 9; i++)
                        p.SoftLine(Paths.Parse($"M{r.Left + 10 + i * 23} {r.Top}"
                            + $"C{r.Left + 18 + i * 23} 320 {r.Left + 4 + i * 23} 520 {r.Left + 12 + i * 23} 700"),
                            i % 2 == 0 ? Tone.Shade.Fade(0.6f) : new SKColor(250, 170, 150).Fade(0.34f), 9, 4);
            }
            p.Fill(new SKRect(466, 124, 484, 690), HotelMaterials.RoseCloth.Color.Lit(-0.3f));
            // As wide as the folds leave it.
            using var slit = Paths.Parse("M473 124C473 200 464 250 466 320C468 380 472 410 470 470C468 540 462 600 465 690L487 690C486 620 478 560 479 480C480 420 487 370 484 310C482 240 477 200 477 124Z");
            p.SoftFill(slit, new SKColor(255, 176, 96).Fade(0.8f), 7);
            p.Blend(slit, new SKPoint(0, 124), new SKPoint(0, 690), new(255, 232, 170), new(255, 206, 120));
            p.Shining(slit, 0.8f);
            // The rail comes after the cloth, because it has to hide the upper edges at 122.
            p.Form(new SKRect(236, 104, 714, 126), HotelMaterials.Gold, 10);
            p.Later(q => q.Glow(475, 400, 300, Sun, 0.5f));
        });
    }

    /// <summary>All the sun that gets in.</summary>
    private static void Blade(Scenery s) => s.InAir(p =>
    {
        // Plus adds to what is already painted, so the blade can only brighten the room and does
        // not veil it.
        using var paint =
            new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        // Without given positions the three colours are spread evenly: half strength at the
        // window, 0.3 halfway, almost nothing at the far end.
        paint.Shader = SKShader.CreateLinearGradient(new SKPoint(460, 300), new SKPoint(1300, 1000),
            [Sun.Fade(0.5f), Sun.Fade(0.3f), Sun.Fade(0.05f)], SKShaderTileMode.Clamp);
        using var blade = Paths.Polygon(new(458, 120), new(476, 120), new(1330, 980), new(1170, 1060), new(458, 640));
        using var floor = Paths.Polygon(new(560, 830), new(600, 824), new(1330, 960), new(1190, 1040));
        using (var air = paint.Clone())
        {
            // With a shader, only the alpha of the colour counts. It thins the blade in the air to
            // about a third, 0.5 * 0.34 = 0.17 at its start, while the patch on the floor keeps
            // its full strength.
            air.Color = SKColors.White.Fade(0.34f);
            p.Canvas.DrawPath(blade, air);
        }
        p.Canvas.DrawPath(floor, paint);
        p.Canvas.Flush();
    });

    /// <summary>What tells of twelve nights: a book on the bed, slippers beside it, a trunk that was packed in a hurry.</summary>
    private static void LeftBehind(Scenery s)
    {
        s.PutIn(Belongings.Book, 890, 640, 250, 3, turned: -16);
        s.PutIn(Belongings.Slippers, 1130, Floor, 290, 2.9f, turned: 204);
        s.Furnish(Belongings.Trunk, 560, 540, turned: 28);
    }
}
