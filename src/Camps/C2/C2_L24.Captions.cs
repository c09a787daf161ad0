using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Each photo needs a word. It lies where it was taken, and somebody from there looks on.
public sealed partial class C2_L24
{
    public Node V5()
    {
        (string Line, string Gap, Sprite Picture, string Photo, Node Where)[] pages =
        [
            ("It's cold on the …", "train", "🚂", "train", Taken(new(Place.Station, Mood.Snow), Friend("pip", 560, Pose.Shoulders, 1.1f, -270).Feels(Feeling.Scared).Trembles())),
            ("Fox likes his …", "soup", "soup", "soup", Taken(new(Place.Kitchen), Friend("fox", 200, Pose.Hold, 1.1f, -270, "🥄").Feels(Feeling.Yummy))),
            ("Who is it? It's a …", "clown", "🤡", "clown", Taken(new(Place.Circus), Friend("🐘", 330, Pose.Cheer, 1.3f, -220))),
            ("The little bird is playing …", "chess", "chessboard", "chess", Taken(new(Place.Park), Friend("🐦", 620, Pose.Cheer, 1, 0))),
            ("Our house is in a …", "tree", "🌳", "tree house", Taken(new(Place.Forest, Mood.Evening), Friend("owl", 130, Pose.Wave, 1.1f, -270))),
            ("Panda is playing the …", "piano", "🎹", "panda", Taken(new(Place.Theatre), Friend("panda", 480, Pose.Bow, 1.1f, -270))),
            ("Mouse has a little …", "boat", "⛵", "boat", Taken(new(Place.Sea, Mood.Evening), Friend("🐳", 300, Pose.Cheer, 1.5f, -200))),
            ("The snail is under the …", "sunflower", "🌻", "snail", Taken(new(Place.Garden, Mood.Night), Friend("snail", 640, Pose.Sleep, 1, 0).Feels(Feeling.Asleep))),
            ("This is a photo of my …", "cat", "🐈", "cat", Taken(new(Place.LivingRoom), Friend("🐈", 220, Pose.Sleep, 1, 0))),
            ("It's moving! Who's dancing? It's …", "Fox", "🦊", "dance", Taken(new(Place.Party), Friend("mei", 420, Pose.Clap, 1.2f, -270).Feels(Feeling.Laughs))),
        ];
        int[] order = [4, 8, 1, 6, 3, 9, 0, 7, 2, 5];
        var photo = Pic(Snapshot(pages[0].Photo), -590, 155, 610,
            new AnimateSpriteList { isAuto = false, isStop = true, anim_interval = .35f, charSprites = [Snapshot("dance"), Snapshot("dance then")] }).Turned(3).Floating();
        var (line, gap) = (Text("", 72, 0, 70, 1040, 130, weight: 800), Text("", 84, 0, 0, 460, 130, Color.Orange, weight: 800));
        var part = new C2_L24_V5
        {
            questionImg = photo.Get<Picture>(),
            extraText = line.Get<Label>(),
            putText = gap.Get<Label>(),
            spriteList = [.. pages.Select(p => Snapshot(p.Photo))],
            thenList = [.. pages.Select(p => Snapshot($"{p.Photo} then"))],
            problems = [.. pages.Select(p => new Question
            {
                _questionText = p.Line,
                _questionAudio = Spoken(p.Line.Replace(" …", " what?")),
                _answer = p.Gap,
            })],
            items = [.. order.Select(i => new TapItem { _identifier = pages[i].Gap, sprites = [pages[i].Picture] })],
            itemObjs = [.. order.Select((page, i) => ItemNode(pages[page].Gap, 168, 176, -792 + i * 176, -412))],
        };
        return On(Place.Library, Scene(part,
        [
            WithEachQuestion(pages.Select(p => p.Where)),
            photo,
            Panel("sentence", 330, -130, 1100, 290, "#FFF6E0",
                line,
                Group("gap", 0, -62, 500, 130, new Shape { Color = "#E4F1FF", Radius = 40, Touchable = false }, gap)),
            .. part.itemObjs,
        ]));
    }

    static Node Taken(Backdrop place, Node whoLooksOn) => AsOne(Landscape(place, 1.25f, 0, 60), whoLooksOn);
}
