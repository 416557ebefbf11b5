using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Another player: his emblem, his name, what he has reached.</summary>
public sealed class PlayerScene : PageScene<OtherPlayerPage>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["player"] = When(page => page.Show(Crowd.Of(7)[6])),
        ["townsfolk"] = When(page => page.Show(Crowd.Of(2)[1])),
    };

    protected override void Build(SceneObject page, OtherPlayerPage player)
    {
        var rows = Window(page, 860, 640, "Player").Field!.Column(20, new(56, 66, 56, 44));
        var head = rows.Row(28).Sized(600, 130);
        player.Avatar = head.Avatar().Sized(130, 130);
        var words = head.Column(6, align: Align.Center).Sized(200, 130).Sharing();
        player.Name = words.Write("", TextStyles.Heading.Shrinking(0.5f) with { MaxLines = 2 }).Sized(400, 60);
        player.Id = words.Write("", TextStyles.Note, Palette.Paper300).Sized(400, 30);
        player.Townsfolk = words.Tag("People_Town", Palette.Brass500.Lit(-0.25f)).Object;
        rows.Rule();
        player.Stars = Line("Player_Stars");
        player.Levels = Line("Player_Levels");
        player.Country = Line("Player_Country");

        Label Line(string name)
        {
            var line = rows.Row(20).Sized(600, 48);
            line.Write(name, TextStyles.Body.Shrinking(0.7f), Palette.Paper300).Sized(300, 48).Sharing();
            return line.Write("", TextStyles.Figure.AtEnd().Shrinking(0.6f)).Sized(360, 48);
        }
    }
}
