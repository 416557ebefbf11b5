using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The telephone by evening light. Velmira stands behind its table, and outside an airship crosses the window.</summary>
internal sealed class WakeUpCall : Room
{
    private static readonly WakeUpCall View = new();
    private const int Table = 640;

    private static readonly SKRect Window = new(980, 40, 1780, 580);

    /// <summary>What lies behind the glass, and all that the table doesn't cover.</summary>
    public static readonly SKRectI Panes = SKRectI.Round(Window), BehindTable = new(0, 0, 1920, Table);

    public static Painting Ground { get; } = View.Background("wake-up-call");
    public static Painting Airship { get; } = View.Part("wake-up-airship");
    public static Painting Frame { get; } = View.Part("wake-up-frame");
    public static Painting Telephone { get; } = View.Part("wake-up-telephone");
    public static Painting Receiver { get; } = View.Part("wake-up-receiver");
    public static Painting Velmira { get; } = View.Part("wake-up-velmira");

    /// <summary>Nobody speaks: it is the telephone itself.</summary>
    public static Painting Caller { get; } = Cameo.Of("wake-up-caller", new Sculpture(c =>
    {
        c.Block(HotelMaterials.Cherry, new(0, 4, 0), new(44, 22, 24), 1);
        using var small = c.At(0, -7, 0, scale: 0.78f);
        c.Put(HotelTelephone.Body);
        c.Put(HotelTelephone.HungUp);
    }).Seen(-14, 16), new(226, 176, 92));

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(HotelLight.Room.Shadows, Contrast: 0.26f, Bloom: 0.5f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(150, 120, 140), new(130, 104, 126));
        s.Lamp(1380, 300, 600, new(255, 200, 130), 0.85f, reach: 1100, size: 120);
        s.Lamp(230, 300, 220, new(255, 206, 140), 0.6f, reach: 520, size: 60);
        s.OnBack(p =>
        {
            p.Shape(SKRect.Create(1920, 1080), HotelMaterials.Sage.Lit(-0.1f), depth: 0.4f);
            for (var x = 0; x < 1920; x += 130)
                p.Fill(new SKRect(x, 0, x + 60, 1080), HotelMaterials.Sage.Color.Lit(0.2f).Fade(0.4f));
            p.Dusk(Window, 0.24f, 0.8f);
            p.Lighthouse(new SKPoint(1680, 472), 2f);
            p.Shining(Paths.Box(Window));
            p.Form(new SKRect(-20, Table, 1940, 1100), HotelMaterials.Cherry.Lit(0.06f), 12);
            p.PutAt(RoomFurniture.Lamp.Seen(above: 8), 230, 700, 7.4f);
        });
        s.Apart("wake-up-airship", p =>
        {
            p.Put(Machines.Patience.Seen(turned: 10), 1300, 290, 220, Footing.Free);
        });
        s.Apart("wake-up-frame", p =>
        {
            foreach (var edge in new[] { new SKRect(950, 10, 986, 610), new SKRect(1774, 10, 1810, 610),
                new SKRect(1362, 40, 1386, 580) })
                p.Form(edge, HotelMaterials.Cherry, 6, upright: true);
            foreach (var edge in new[] { new SKRect(950, 10, 1810, 46), new SKRect(930, 574, 1830, 614),
                new SKRect(980, 300, 1780, 320) })
                p.Form(edge, HotelMaterials.Cherry, 6);
        });
        s.Apart("wake-up-telephone", p => p.PutAt(HotelTelephone.Body.Seen(above: 14), 700, 716, 13));
        s.Apart("wake-up-receiver", p => p.PutAt(HotelTelephone.HungUp.Seen(above: 14), 700, 716, 13, Footing.Free));
        s.Apart("wake-up-velmira", p => p.PutAt(Listening, 1090, 1330, 6.5f, Footing.Free));
    }

    private static readonly Sculpture Listening = Puppets.Velmira.In(Pose.Standing with
    {
        LeftHand = new(-24, -143, 10), LeftElbow = new(-0.7f, 1, 0.2f), LeftGrip = 0.8f,
        RightHand = new(8, -100, 18), Look = -14, Tilt = -4,
        Face = Expression.Of(Feeling.Surprised) with { Gape = 1.6f },
    }, (c, pose) =>
    {
        // It is the old receiver that she has at her ear, on its cord.
        var black = HotelTelephone.Black;
        using (c.OnHead(pose))
        {
            c.Bend(black, 1.7f, 1.7f, 0, new(-17, -1, 2), new(-21, 6, 8), new(-14, 13, 14.6f));
            c.Ball(black, new(-16, -0.4f, 2), new Vector3(2.8f, 4.4f, 4.4f));
            c.Ball(black, new(-13, 13.4f, 14.6f), new Vector3(4, 3.4f, 3.4f));
            c.Bend(black, 0.8f, 0.8f, 0, new(-13.4f, 16, 15), new(-17, 27, 18), new(-30, 38, 20), new(-52, 40, 16), new(-80, 34, 6));
        }
    });
}
