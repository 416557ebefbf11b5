using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Study;

namespace BrindleCove.Content.Study;

/// <summary>The smallest scene of the project: a room, a key, and a cabinet that it opens.</summary>
public sealed class StudyScene : SceneDesign
{
    public override string Name => "Study";

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["open"] = scene => scene.Host.Scenes.Find<LockedCabinet>()!.ShowOpen(),
    };

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        var canvas = Page("canvas");
        canvas.Add<FixedSides>();

        var room = Painted(canvas, "room", StudyPaintings.Background);
        room.Box!.Anchor(0.5f, 0.5f).Offset = default;
        var cabinet = room.Area("cabinet", StudyPaintings.CabinetArea).Add<LockedCabinet>();
        cabinet.Object.Add<Image>().Colour = Colour.Clear;
        cabinet.Inside = Painted(room, "inside", StudyPaintings.OpenCabinet);
        cabinet.Inside.Hide();
        cabinet.Key = Painted(room, "key", StudyPaintings.KeyOnRug).Add<LooseThing>();
        cabinet.Sound = cabinet.Object.Add<AudioSource>();
        cabinet.Sound.Clip = Use(HouseSounds.LockOpens);

        var fire = Root("fire").Add<AudioSource>();
        (fire.Clip, fire.Loops, fire.PlaysWhenEnabled, fire.Volume) = (Use(AirSounds.Fire), true, true, 0.5f);
        var music = Root("music").Add<AudioSource>();
        (music.Clip, music.Loops, music.PlaysWhenEnabled, music.Group) = (Use(Music.DarkHouse), true, true, AudioMixer.Music);
    }

    private SceneObject Painted(SceneObject parent, string name, Painting painting) => parent.Painted(name, painting, Use(painting));
}
