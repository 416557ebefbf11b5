using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>A shave, and then a ring through his nose: he has missed both.</summary>
    private void AtGentleman()
    {
        var afar = tower.Part(TowerRoom.Beard);
        var face = ZoomShot(32, tower.Area("bearded face", TowerRoom.Gentleman), GentlemansFace.Ground);
        var nose = StepsIn(29, face, inOrder: true);
        face.Part(GentlemansFace.HoldsHisBreath);
        var beard = face.Part(GentlemansFace.Beard);
        beard.Object.Box!.MovePivot(new(0.5f, 1));
        nose.Drop(GardenKnife, GentlemansFace.Beard).Says(Line(52)).Sounds(TowerSounds.Cut).Hides(beard, afar).Plays(2.2f, clip => clip
            .Turn(beard, 5, 0, 0.2f).At(0.4f, Sound(TowerSounds.Cut).Play).Turn(beard, -6, 0.4f, 0.6f).At(0.8f, Sound(TowerSounds.Cut).Play).Turn(beard, 9, 0.8f, 1)
            .At(1.1f, Sound(TowerSounds.Leaves).Play).Shift(beard, 30, -620, 1.1f, 1.9f, Ease.InQuad).Vanish(beard, 1.6f, 1.9f));
        nose.Drop(Ring, GentlemansFace.Nostrils).Says(Line(53)).Refuses("Pell_L17_Wrong_4", Feather).Hides(face).ThenCloses().Sounds(HouseSounds.LockNotch).Started.Calls(script.OncutsceneTwoHasStarted);
    }
}

/// <summary>A stone gentleman with kind eyes. He is as near as at a barber's.</summary>
internal sealed class GentlemansFace() : SmallSet(TowerLight.Garden, centimetre: 4.6f, above: 2, far: 330)
{
    private const float Chest = 104;

    private static readonly GentlemansFace View = new();
    public static Painting Ground { get; } = View.Background("gentlemans-face");
    public static Painting Beard { get; } = View.Part("beard-of-moss");
    public static Painting InHisNose { get; } = View.Part("ring-in-his-nose");
    public static Painting HoldsHisBreath { get; } = View.Part("he-holds-his-breath");
    public static Painting BreathesOut { get; } = View.Part("he-breathes-out");
    public static SkiaSharp.SKRectI Nostrils { get; } = SkiaSharp.SKRectI.Create(470, 330, 320, 260);

    protected override void Behind(Painter p) => p.BlurredAround(TowerRoom.Ground, 1460, 560, 2.2f);

    protected override void Build(Set set)
    {
        set.Reach = 18;
        set.Shape(c =>
        {
            for (var row = 0; row < 5; row++)
                for (var i = -3; i <= 3; i++)
                    c.Block((i * 5 + row * 3 + 40) % 7 == 2 ? TowerClay.Moss.Lit(-0.2f) : TowerClay.Stone.Lit((i * 3 + row * 5 + 30) % 5 * 0.04f - 0.1f),
                        new(i * 66 + row % 2 * 33, Chest - 24 - row * 52, -70 - (i + row + 8) % 3 * 6), new(63, 49, 40), 8);
        });
        set.Apart("he-holds-his-breath", StoneGentleman.Holding, 0, Chest, 0, -10);
        set.Put(TowerThings.SmallBird(new(110, 176, 208)), -34, Chest - 192, 6, 30);
        set.Put(TowerClay.FernBush(13, 50, 2), -112, Chest, 20);
        set.Put(TowerClay.FernBush(13, 46, 4), 116, Chest, 14);
        set.Apart("he-breathes-out", StoneGentleman.BreathingOut, 0, Chest, 0, -10);
        set.Apart("ring-in-his-nose", new(c =>
        {
            using (c.At(StoneGentleman.Nose.X, StoneGentleman.Nose.Y + 13, StoneGentleman.Nose.Z - 4))
                c.Ring(Material.Brass.Lit(0.1f), default, 8.6f, 2);
        }), 0, Chest, 0, -10);
        set.Apart("beard-of-moss", StoneGentleman.Beard, 0, Chest, 0, -10);
    }
}
