/*
 * Plays the close view of the stone jaguar: two eyes are dropped into its sockets in turn, and the
 * second opens its mouth on a weight to collect. JaguarFace models the face and its loose parts in
 * one small set, and AtJaguar lays them over the background and ties them to the steps. Only the
 * shut face is visible at first.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private void AtJaguar(Place light)
    {
        var jaguar = ZoomShot(11, light.Area(HallRoom.Jaguar), JaguarFace.Ground);
        var face = StepsIn(9, jaguar, inOrder: true);
        var (shut, open) = (jaguar.Part(JaguarFace.Shut), jaguar.Part(JaguarFace.Open).Hidden());
        var (left, right, wink) = (jaguar.Part(JaguarFace.LeftEye).Hidden(), jaguar.Part(JaguarFace.RightEye).Hidden(), jaguar.Part(JaguarFace.Wink).Hidden());
        var weight = jaguar.Collectable(Weight, JaguarFace.Weight).Hidden();
        // One spot covers both sockets, so the left eye is filled first wherever the player drops
        // it.
        var sockets = jaguar.Spot("two sockets", 250, 150, 760, 400);
        // It blinks twice, from 0.8 to 1.1 and from 1.25 to 1.45, after the eye has fully appeared
        // at 0.3.
        face.Drop(Eye, sockets).Says(Line(18)).Sounds(RuinSounds.Shell).Plays(1.6f, clip => clip.Appear(left, 0, 0.3f).Show(wink, 0.8f).Hide(wink, 1.1f).Show(wink, 1.25f).Hide(wink, 1.45f)).Completed.Says(Line(60));
        // The open face is complete at 1.4, before the shut one is gone at 1.5, so the bare wall
        // does not show between them. The weight follows from 1.4.
        face.Drop(Eye, sockets).Says("Pell_L17_OneSocket").Sounds(RuinSounds.StoneMoves).Plays(2.2f, clip => clip.Appear(right, 0, 0.3f).Appear(open, 0.8f, 1.4f).Vanish(shut, 1, 1.5f).Appear(weight, 1.4f, 1.8f)).Shows(weight);
        hall.FromAfar(430, 448, 250, open, left, right, weight);
    }
}

/// <summary>As soft as stone can be. It would like to see who is there.</summary>
internal sealed class JaguarFace() : HallView(552, 540, centimetre: 8.2f, above: 2, far: 260)
{
    private static readonly JaguarFace View = new();
    public static Painting Ground { get; } = View.Background("jaguar-near");
    public static Painting Shut { get; } = View.Part("jaguar-shut");
    public static Painting Open { get; } = View.Part("jaguar-open");
    public static Painting LeftEye { get; } = View.Part("jaguar-left-eye");
    public static Painting RightEye { get; } = View.Part("jaguar-right-eye");
    public static Painting Wink { get; } = View.Part("jaguar-winks");
    public static Painting Weight { get; } = View.Part("weight-in-its-mouth");

    protected override void Build(Set set)
    {
        set.StoneWall(0, 70, -12, 190, 140, 34, HallClay.Wall.Lit(0.04f));
        set.Put(HallClay.Medallion, 0, -2, -14);
        // Open and shut share one place, or the face would jump while one fades into the other.
        set.Apart("jaguar-open", new(c => HallClay.Jaguar(c, isOpen: true)), 0, -2, -6);
        set.Apart("jaguar-shut", new(c => HallClay.Jaguar(c, isOpen: false)), 0, -2, -6);
        set.Apart("jaguar-left-eye", CampFinds.Eye, -20, -5, 12, scale: 1.5f);
        set.Apart("jaguar-right-eye", CampFinds.Eye, 20, -5, 12, scale: 1.5f);
        // The lid has the eye's -20 and stands at 14, in front of the eye at 12, so it hides it.
        set.Apart("jaguar-winks", new(c =>
        {
            Material fur = new(new(206, 150, 86), Grain.Stone, 1, 0.6f);
            c.Ball(fur.Lit(0.06f), default, new System.Numerics.Vector3(11, 10.6f, 7));
            c.Bend(fur.Lit(-0.55f), 1.3f, 1.3f, 0, new(-9, 0, 7), new(0, 4, 8), new(9, 0, 7));
        }), -20, -14, 14);
        set.Apart("weight-in-its-mouth", CampFinds.Weight, 0, 44, 20, scale: 0.8f);
    }
}
