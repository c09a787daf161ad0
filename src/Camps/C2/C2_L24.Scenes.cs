namespace Kestova.Camps;

/// <summary>Pip and Fox look at their photos. One is only black.</summary>
public sealed class C2_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My photo album", "📷");

    public override Place[] Places => [Place.LivingRoom, Place.Bedroom, Place.LivingRoom, Place.Garden, Place.Library, Place.Classroom, Place.Museum, Place.Party];

    public override string[] Hosts => ["pip", "mei", "fox", "pip", "fox", "owl", "panda", "pip"];

    static readonly Word[] words =
    [
        new("photo", Photos.Of("a cat"), "I have a photo of my cat.", "Where is the photo?"),
        new("album", "📔", "The photos are in my album.", "Where do I put my photos?"),
        new("me", "👧🏻", "Look! This is me.", "Who am I? Tap me!"),
        new("favourite", "💛", "I love it! It's my favourite.", "I love it so much! What is it?"),
    ];

    // An open album with a photo on each side; the right one is stuck in a little later.
    static Node Album(string left, string right) => Panel("album", 0, 105, 1120, 620, "#C0567A",
        Leaf(-270), Leaf(270),
        Tilted(Pic(Photos.Of(left), -270, 0, 440), 3), Tilted(Pic(Photos.Of(right), 270, 0, 440), -3).Comes(2.6f).Sounds("fx:pop", 2.6f));

    static Node Leaf(float x) => Group("leaf", x, 0, 510, 560, new Shape { Color = "#FFF6E0", Radius = 24, Touchable = false });

    static Node Tilted(Node photo, float angle)
    {
        photo.Angle = angle;
        return photo;
    }

    static Node[] Readers(Pose pip, Pose fox) => [Friend("pip", -760, pose: pip, size: .8f), Friend("fox", 760, pose: fox, size: .8f)];

    public Node V1() => Story(
        ([("pip", "This is our photo album, Fox!"), ("fox", "Oh, nice! Open it, Pip!")],
            Page(Place.LivingRoom, Friend("fox", 1150).Walks(470), Friend("pip", -420, holds: "📔"), Pic("✨", 40, 200, 200).Comes(1))),
        ([("pip", "We are on the train. It's so cold!"), ("fox", "And here is my soup. Yum!")], Page(Place.LivingRoom, [Album("the train", "soup"), .. Readers(Pose.Point, Pose.Cheer)])),
        ([("pip", "Who is this? Is it a clown?"), ("fox", "No, it's me! And this is my favourite bird.")], Page(Place.LivingRoom, [Album("a clown", "chess"), .. Readers(Pose.Think, Pose.Point)])),
        ([("pip", "I have a photo of Panda. He plays the piano."), ("fox", "Oh? This photo is only black!")], Page(Place.LivingRoom, [Album("Panda", "nothing"), .. Readers(Pose.Cheer, Pose.Think)])),
        ([("pip", "What is it? Is it the night?"), ("fox", "No … I know! It's my thumb!")],
            Page(Place.LivingRoom, Friend("pip", -560, Pose.Think), Pic(Photos.Of("nothing"), 0, 110, 560), Pic("👍", 0, -760, 330).Moves(0, 130, 2.8f, .5f).Sounds("fx:pop", 3.2f), Friend("fox", 560, Pose.Think).Does(Pose.Cheer, 3))),
        ([("pip", "Ha, ha, ha! It's my favourite photo!"), ("fox", "Come here! A photo of all of us! One, two, three!")],
            Page(Place.Party, Friend("bear", -640, Pose.Cheer, .9f), Friend("pip", -280, Pose.Cheer), Friend("fox", 110, Pose.Cheer), Friend("panda", 500, Pose.Wave, .9f), Friend("mouse", 800, Pose.Cheer), Pic("📸", 0, 330, 230).Comes(3.6f))));

    public Node V2() => TellAndAsk(words);

    static readonly (string Name, Sprite Picture)[] album =
    [
        ("train", Photos.Of("the train")), ("soup", Photos.Of("soup")), ("clown", Photos.Of("a clown")), ("chess", Photos.Of("chess")),
        ("tree house", Photos.Of("a tree house")), ("panda", Photos.Of("Panda")), ("boat", Photos.Of("a boat")), ("snail", Photos.Of("a snail")),
    ];

    public Node V3()
    {
        var part = new C2_L24_V3 { isTutorial = true };
        var scene = FindSeveral(part, album,
            ("Where is the train?", "train"), ("And where is Panda?", "panda"),
            ("This is Fox. He has soup.", "soup"), ("Who sleeps under the sunflower?", "snail"), ("Find the photo of the boat.", "boat"), ("Who has a big red nose?", "clown"), ("The little bird plays chess.", "chess"), ("Our house is in a tree. It's my favourite!", "tree house"));
        (part.firstObj, part.secondObj, part.cursorObj) = (part.cardTransList[0], part.cardTransList[5], scene.Add(Later(Finger())));
        return scene;
    }

    public Node V4() => YesOrNo(new C2_L24_V4(), [],
        (Photos.Of("soup"), "Fox has soup.", true, "He loves his soup."),
        (Photos.Of("Panda"), "Panda plays the guitar.", false, "He plays the piano."),
        (Photos.Of("a snail"), "The snail sleeps under a sunflower.", true, "Good night, Snail!"),
        (Photos.Of("the train"), "It's hot on the train.", false, "It's cold. Look at the snow!"),
        (Photos.Of("a boat"), "Mouse has a boat.", true, "It's a little boat."),
        (Photos.Of("nothing"), "This is a photo of the night.", false, "It's Fox's thumb!"));

    public Node V5()
    {
        (string Line, string Gap, Sprite Photo)[] pages =
        [
            ("It's cold on the …", "train", Photos.Of("the train")), ("Fox likes his …", "soup", Photos.Of("soup")), ("Who is it? It's a …", "clown", Photos.Of("a clown")), ("The little bird plays …", "chess", Photos.Of("chess")),
            ("Our house is in a …", "tree", Photos.Of("a tree house")), ("Panda plays the …", "piano", Photos.Of("Panda")), ("Mouse has a little …", "boat", Photos.Of("a boat")), ("The snail is under the …", "sunflower", Photos.Of("a snail")),
            ("This is a photo of my …", "cat", Photos.Of("a cat")), ("It moves! Who dances? It's …", "Fox", Photos.Of("Fox dancing")),
        ];
        Sprite[] pictures = ["🚂", "🍲", "🤡", "♟️", "🌳", "🎹", "⛵", "🌻", "🐈", "🦊"];
        int[] order = [4, 8, 1, 6, 3, 9, 0, 7, 2, 5];
        var photo = Pic(pages[0].Photo, -560, 190, 470, new AnimateSpriteList { isAuto = false, isStop = true, anim_interval = .35f, charSprites = [Photos.Of("Fox dancing"), Photos.Of("Fox jumping")] });
        var (line, gap) = (Text("", 74, -40, 95, 1000, 150, weight: 800), Text("", 84, 0, 0, 460, 140, Color.Orange, weight: 800));
        var part = new C2_L24_V5
        {
            questionImg = photo.Get<Picture>(), extraText = line.Get<Label>(), putText = gap.Get<Label>(),
            spriteList = [.. pages.Select(p => p.Photo)],
            problems = [.. pages.Select(p => new Question { _questionText = p.Line, _questionAudio = Spoken(p.Line.Replace(" …", " what?")), _answer = p.Gap })],
            items = [.. order.Select(i => new TapItem { _identifier = pages[i].Gap, sprites = [pictures[i]] })],
            itemObjs = [.. order.Select((page, i) => ItemNode(pages[page].Gap, 160, 170, -774 + i * 172, -240))],
        };
        return On(Place.Library, Scene(part, [photo, Panel("sentence", 330, 190, 1160, 420, Color.White, line, Group("gap", 0, -90, 500, 150, new Shape { Color = "#E4F1FF", Radius = 40, Touchable = false }, gap)), .. part.itemObjs]));
    }

    public Node V6() => SaveTheShip([new("hat", "🎩", "", "Spell the word hat."), new("pet", "🐶", "", "Now spell the word pet."), new("sun", "☀️", "", "And spell the word sun.")]);

    public Node V7() => FindThem(
    [
        new("train", Photos.Of("the train"), "", "I want the photo of the train."), new("panda", Photos.Of("Panda"), "", "Who plays the piano? Find his photo."), new("me", Photos.Of("me"), "", "This is me, Mei! Where am I?"),
        new("cat", Photos.Of("a cat"), "", "Find the photo of my cat."), new("nothing", Photos.Of("nothing"), "", "Ha, ha! Where is Fox's thumb?"),
    ], Place.Museum);

    public Node V8() => ClosingCards(
        [.. album, ("mei", Photos.Of("me")), ("thumb", Photos.Of("nothing"))],
        ("Find the photo of Panda.", "panda"), ("It's cold, and we are on the train.", "train"), ("It's Fox's thumb! Where is it?", "thumb"), ("Fox likes his soup.", "soup"), ("I'm Mei. This is me!", "mei"),
        ("Is it Fox? No, it's a clown!", "clown"), ("Mouse has a little boat.", "boat"), ("Who wins at chess? Find the photo.", "chess"), ("The snail is my favourite animal.", "snail"), ("It's our tree house! Find it.", "tree house"));
}
