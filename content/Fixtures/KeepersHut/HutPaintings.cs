using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The pictures of the keeper's hut.</summary>
public static class HutPaintings
{
    private static readonly HutRoom hut = new();
    private static readonly LampRoom lampRoom = new();
    private static readonly ShelfView shelf = new();
    private static readonly DrawerView drawer = new();
    private static readonly StrongBoxView strongBox = new();
    private static readonly LensView lens = new();
    private static readonly CrateView crate = new();

    public static Painting Hut { get; } = hut.Background("hut");
    public static Painting Bolt { get; } = hut.Part(HutRoom.Bolt);
    public static Painting OpenDoor { get; } = hut.Part(HutRoom.OpenDoor);
    public static Painting Gull { get; } = Cutout.Of("gull", 116, 92, p =>
    {
        using (p.At(0, 0, scale: 0.5f))
            SupperView.PaintGull(p);
    }, brightness: 0.9f);
    public static Painting Feather { get; } = Cutout.Of("feather", 110, 70, p =>
    {
        using var place = p.At(55, 38, -14);
        p.Form("M-44 4C-28 -16 14 -20 42 -8C30 10 -6 18 -30 9L-36 8Z", new Material(new(236, 238, 246), Grain.None), 2);
        p.Line(-48, 6, 34, -6, new SKColor(150, 160, 184), 3);
    }, brightness: 1);

    /// <summary>Chalk on a plank.</summary>
    public static Painting Scribble(string sign) =>
        Cutout.Of($"scribble-{sign}", 90, 90, p => p.Print($"game-icons:{sign}", 45, 45, 78, new SKColor(232, 232, 220).Fade(0.6f)), brightness: 1);

    public static Painting LampRoom { get; } = lampRoom.Background("lamp-room");
    public static Painting Light { get; } = lampRoom.Part(KeepersHut.LampRoom.Light);

    public static Painting Shelf { get; } = shelf.Background("shelf");
    public static Painting OilCan { get; } = shelf.Part(ShelfView.OilCan);
    public static Painting Drawer { get; } = drawer.Background("drawer");
    public static Painting LogBook { get; } = drawer.Part(DrawerView.LogBook);
    public static Painting Chest { get; } = new ChestView().Background("chest");
    public static Painting StrongBox { get; } = strongBox.Background("strong-box");
    public static Painting OpenBox { get; } = strongBox.Part(StrongBoxView.OpenLid);
    public static Painting WeightInBox { get; } = strongBox.Part(StrongBoxView.Weight);
    public static Painting Chart { get; } = new ChartView().Background("chart");
    public static Painting LogPage { get; } = new LogBookView().Background("log-page");
    public static Painting Lens { get; } = lens.Background("lens");
    public static Painting Salt { get; } = lens.Part(LensView.Salt);
    public static Painting OpenLampDoor { get; } = lens.Part(LensView.OpenDoor);
    public static Painting Flame { get; } = lens.Part(LensView.Flame);
    public static Painting Clockwork { get; } = new ClockworkView().Background("clockwork");
    public static Painting Cog { get; } = Cutout.Of("cog", 320, 320, p => p.Cog(160, 160, 146));
    public static Painting Crate { get; } = crate.Background("crate");

    /// <summary>A thing as it lies in the crate.</summary>
    public static Painting InCrate(int thing) => crate.Part(CrateView.Wanted[thing].Name);

    public static Painting IconInCrate(int thing) =>
        ItemIcon.Of($"crate-{CrateView.Wanted[thing].Name}", CrateView.Wanted[thing].Prop);

    public static Painting OilCanIcon { get; } = ItemIcon.Of("oil-can-icon", OilCans.Can);
    public static Painting WeightIcon { get; } = ItemIcon.Of("weight-icon", Weights.Weight);
    public static Painting LogIcon { get; } =
        ItemIcon.Of("log-icon", new Prop("notebook-with-decorative-cover") { Relief = 0.3f });

    /// <summary>A weight as it hangs in the clockwork.</summary>
    public static Painting HungWeight(int number) =>
        Cutout.Of($"hung-weight-{number}", 64, 100, p => Weights.Put(p, 32, 94, 84, Footing.Hanging));

    public static Painting Night => FerryView.Night;
    public static Painting Beam => FerryView.Beam;
    public static Painting Ferry => FerryView.Ferry;

    public static Painting HarbourLeft { get; } = Harbour("harbour-left", gulls: 7, clouds: 5, hasBuoy: false);
    public static Painting HarbourRight { get; } = Harbour("harbour-right", gulls: 6, clouds: 4, hasBuoy: true);

    /// <summary>How the tasks look on the telephone.</summary>
    public static Painting Sign(string name, Prop prop) => ItemIcon.Of(name, prop);

    private static Painting Harbour(string name, int gulls, int clouds, bool hasBuoy) =>
        Cutout.Of(name, DifferencesFrame.PictureWidth, DifferencesFrame.PictureHeight, p =>
        {
            p.Harbour(new SKRect(0, 0, DifferencesFrame.PictureWidth, DifferencesFrame.PictureHeight),
                gulls: gulls, clouds: clouds);
            if (hasBuoy)
                p.Ball(560, 540, 17, new Material(new(190, 52, 44), Grain.None, Gloss: 0.6f));
        }, brightness: 1);
}
