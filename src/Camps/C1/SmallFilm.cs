namespace Kestova.Camps;

/// <summary>A film of a few shots, the screen's children. Each lasts as long as its lines, which its friends speak.</summary>
public class SmallFilm : Component
{
    public Node? screen;
    public FrameModel[] shots = [];

    public Steps Play()
    {
        var speaker = Node.Need<Speaker>();
        speaker.Stop();
        // Its first shot begins anew.
        screen!.Children.ShowOnly(-1);
        for (var shot = 0; shot < shots.Length; shot++)
        {
            screen.Children.ShowOnly(shot);
            yield return .5f;
            for (var line = 0; line < shots[shot].contentList.Length; line++)
            {
                GameManager.instance.ShowDescText(shots[shot].contentList[line]);
                speaker.PlayOnce(shots[shot].clipList[line]);
                yield return shots[shot].clipList[line];
                yield return .6f;
            }
        }
    }

    /// <summary>How the screen comes in: it grows, and slides in from the side (1) or from above (2).</summary>
    public static void Enter(Node screen, bool grows, int slide)
    {
        if (grows) screen.ComeIn(Entrance.Growing, 1);
        if (slide is 1 or 2) screen.ComeIn(slide == 1 ? Entrance.FromSide : Entrance.FromAbove, 1);
    }

    /// <summary>A cinema, on whose screen the pages are seen.</summary>
    public static Node Cinema(Part part, params IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> pages)
    {
        var film = new SmallFilm
        {
            screen = new Node("screen") { With = { new Mask(), pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)) } }.Fill(),
            shots = [.. pages.Select(p => new FrameModel { contentList = [.. p.Lines.Select(l => l.Line)], clipList = [.. p.Lines.Select(l => Spoken(l.Line, l.Who))] })],
        };
        film.screen.Zoom = .7f;
        return Scene(part, film,
            Group("film", 0, 0, World.Width, World.Height, Panel("frame", 0, 80, World.Width * .7f + 50, World.Height * .7f + 50, "#3B3F55"), Group("lifted", 0, 80, World.Width, World.Height, film.screen)),
            new Backdrop(Place.Theatre));
    }
}
