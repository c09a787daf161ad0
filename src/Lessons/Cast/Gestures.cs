using static Kestova.Lessons.Feeling;
using static Kestova.Lessons.Layer;

namespace Kestova.Lessons;

/// <summary>
/// How friends stand, speak and are glad while they aren't busy. There are many ways for each, and none is left to chance: who it is and what was said last choose.
/// So neighbours differ, and a scene looks the same whenever it is played.
/// </summary>
static class Gestures
{
    // Where an arm may be: elbow and hand of the far one. The near one is its mirror image.
    static readonly Limb
        down = (132, 214, 118, 140), loose = (146, 226, 130, 156), hip = (192, 194, 98, 156), behind = (200, 186, 40, 150),
        tummy = (156, 166, 20, 164), fist = (176, 160, 46, 194), heart = (160, 158, -8, 208), across = (140, 130, -44, 222), shoulder = (150, 136, -36, 208), elbow = (118, 146, -86, 182),
        chin = (150, 150, 74, 228), mouth = (150, 140, 44, 234), neck = (196, 300, 96, 336),
        open = (112, 184, 148, 210), palm = (136, 190, 158, 268), wide = (146, 224, 166, 304), up = (165, 232, 150, 356), knee = (164, 164, 66, 112), head = (212, 350, 112, 442),
        greeting = (165, 236, 156, 352), there = (120, 226, 190, 264), high = (130, 240, 182, 324), low = (112, 184, 186, 222);

    // Only the far hand that hangs down, or one that hides, is behind the body.
    static Moment Arms(Limb near, Limb far) => new(near.Mirrored, far) { Near = Hides(near) ? Back : Front, Far = far == down || Hides(far) ? Back : Front };

    static bool Hides(Limb arm) => arm == behind || arm == neck;

    // Weight on both legs or on one, on the toes, or with the knees together.
    static readonly Moment[] stances =
    [
        new(nearLeg: (-40, 80, -38, 23), farLeg: (80, 96, 72, 23)) { At = new(-8, 0), Shadow = 8, Lean = -3, Nod = 4 },
        new(),
        new(nearLeg: (-80, 96, -72, 23), farLeg: (40, 80, 38, 23)) { At = new(8, 0), Shadow = -8, Lean = 3, Nod = -4 },
        new(nearLeg: (-26, 84, -44, 23), farLeg: (26, 84, 44, 23)) { Nod = -4 },
        new(nearLeg: (-36, 80, -36, 23), farLeg: (40, 76, 8, 33)) { Lean = 2, Nod = 2 },
    ];

    static readonly Moment
        hidden = Arms(behind, behind), folded = Arms(tummy, tummy), hips = Arms(hip, hip), crossed = Arms(heart, elbow), embraced = Arms(shoulder, shoulder),
        aches = Arms(tummy, down), bowed = Arms(down, down) with { Lean = 4, Nod = 8 }, gasping = Arms(mouth, down), fists = Arms(fist, fist);

    // The first one is the plain one, as it is on cards and with full hands.
    static readonly Dictionary<Pose, Moment[]> ways = new()
    {
        [Pose.Stand] =
        [
            new(), Arms(hip, down), hidden, Arms(down, hip), folded, Arms(down, loose), Arms(elbow, down), Arms(heart, down), hips,
            Arms(loose, behind), Arms(down, elbow), Arms(hip, loose),
        ],
        [Pose.Wave] = [new(greeting.Mirrored), Arms(greeting, hip), Arms(greeting, behind) with { Lean = -3 }, Arms(greeting, heart) with { Nod = 5 }],
        [Pose.Point] =
        [
            new(there.Mirrored), Arms(there, hip), Arms(there, behind) with { Lean = 4 }, Arms(high, tummy) with { Nod = -4 },
            Arms(low, hip) with { Nod = 5 }, Arms(there, elbow) with { Lean = 5 }, Arms(high, hip) with { Nod = 5 },
        ],
        [Pose.Hold] = [new((-165, 190, -56, 186), (165, 190, 56, 186)) { Near = Around, Far = Around, Chest = [Prop.Held(null, 196, .36f)] }],
        [Pose.Cheer] =
        [
            Arms(up, up),
            Arms(up, hip) with { Lean = -3 },
            fists with { Nod = 4 },
            Arms(wide, wide),
            (Arms(up, fist) with { Lift = -8, Seconds = .3f }).Then(m => m with { NearLeg = (-96, 100, -66, 40), FarLeg = (96, 100, 66, 40), Lift = 0, At = new(0, 46) }),
            embraced with { Nod = 6 },
            new Moment((-180, 180, -56, 232), (164, 160, -14, 226)) { Far = Front, Nod = 5, Seconds = .2f }.Then(m => m with { NearArm = (-184, 200, -120, 256), FarArm = (160, 180, 46, 250) }),
            (Arms(up, open) with { NearLeg = (-40, 80, -30, 23), FarLeg = (84, 104, 104, 62), Lean = 5, Seconds = .5f })
                .Then(_ => Arms(open, up) with { NearLeg = (-84, 104, -104, 62), FarLeg = (40, 80, 30, 23), Lean = -5, Seconds = .5f }),
        ],
        [Pose.Think] =
        [
            new(chin.Mirrored, (130, 170, 20, 176)) { Far = Front, InFarHand = [Prop.Own(null, 0, 10, 130)] },
            Arms(chin, hip), Arms(tummy, neck) with { Nod = -5 }, Arms(chin, elbow) with { Nod = 5 },
        ],
        [Pose.Head] = [Both(head), Arms(head, hip), Arms(head, open), Arms(tummy, head)],
        [Pose.Shoulders] = [Both(across), Arms(across, hip), Arms(tummy, across), Arms(across, open)],
        [Pose.Knees] = [Both((170, 170, 66, 112)) with { NearLeg = (-78, 78, -46, 23), FarLeg = (78, 78, 46, 23), Lift = -26 }],
        [Pose.Toes] = [Both((190, 150, 86, 74)) with { NearLeg = (-104, 72, -46, 23), FarLeg = (104, 72, 46, 23), Lift = -46 }],
        [Pose.Eyes] = [Both((196, 262, 122, 328))],
        [Pose.Ears] = [Both((206, 252, 152, 332))],
        [Pose.Mouth] = [Both(mouth), Arms(mouth, hip), Arms(mouth, tummy), Arms(behind, mouth), Arms(mouth, elbow)],
        [Pose.Nose] = [Arms((150, 170, 34, 280), hip)],

        [Pose.Explain] = [Arms(open, open), Arms(open, down), Arms(open, hip), Arms(open, tummy)],
        [Pose.Promise] = [Arms(heart, down), Arms(heart, open)],
        [Pose.Ask] = [Arms(knee, knee) with { NearLeg = (-70, 80, -46, 23), FarLeg = (70, 80, 46, 23), Lift = -16, Lean = 8, Nod = -8 }, Arms(open, behind) with { Lean = 5 }],
        [Pose.Shrug] = [Arms(palm, palm) with { Head = new(0, -8), Nod = 5 }],
        [Pose.Count] = [(Arms(palm, hip) with { Seconds = .45f }).Then(m => m with { NearArm = (-150, 180, -140, 236), Nod = 3 })],
        [Pose.Beckon] = [(Arms(palm, hip) with { Seconds = .35f }).Then(m => m with { NearArm = (-150, 190, -96, 244) })],
        [Pose.Refuse] = [Arms(palm, hip) with { Lean = -3 }, crossed with { Nod = -4 }],
        [Pose.Beg] = [Arms((160, 168, 16, 222), (160, 168, 16, 222)) with { Nod = 4 }],
        [Pose.Hush] = [Arms((150, 168, 14, 246), behind) with { Lean = 5 }],
    };

    // What a feeling does to somebody who stands.
    static readonly Dictionary<Feeling, Moment[]> moods = new()
    {
        [Happy] = [fists, Arms(hip, open), embraced, Arms(open, open)],
        [Proud] = [hips with { Lean = -4 }, Arms(heart, hip) with { Lean = -3 }, crossed with { Lean = -3 }],
        [Laughs] = [aches with { Lean = -4, Nod = 5 }, folded with { Lean = 4, Nod = -5 }, Arms(knee, tummy) with { Lean = 6 }],
        [Surprised] = [Arms(mouth, open), Arms(palm, palm) with { Lean = -4 }, gasping, Arms(heart, open) with { Lean = -3 }, Arms(neck, open)],
        [Scared] = [embraced, Arms(mouth, elbow), Arms(palm, shoulder) with { Lean = -5 }, fists with { Lean = -3 }],
        [Worried] = [Arms(mouth, tummy), Arms(neck, down), folded with { Nod = 4 }, Arms(elbow, down)],
        [Shy] = [hidden with { Nod = 5 }, Arms(elbow, down) with { Nod = 4 }, Arms(neck, behind), folded with { Nod = 5 }],
        [Sad] = [bowed, folded with { Lean = 3, Nod = 7 }, Arms(down, elbow) with { Nod = 7 }],
        [Angry] = [hips with { Lean = 3 }, crossed, Arms(fist, down) with { Lean = 3 }],
        [Asleep] = [new()],
        [Tired] = [bowed with { Lean = 6 }, gasping with { Nod = -4 }],
        [Hungry] = [aches, folded, Arms(tummy, open)],
        [Yummy] = [aches, Arms(tummy, open), Arms(tummy, mouth)],
        [Bored] = [crossed with { Nod = 5 }, Arms(chin, elbow) with { Nod = 6 }, bowed],
    };

    static Moment Both(Limb arm) => Arms(arm, arm);

    static readonly string[] friends = [.. Role.Friends.Keys];

    static int NumberOf(string who) => Array.IndexOf(friends, who) is >= 0 and var i ? i : who.Sum(c => c);

    public static Moment Plain(Pose pose) => ways[pose][0];

    /// <param name="said">What was said last.</param>
    public static Moment Of(Pose pose, Feeling feeling, string who, string said)
    {
        var number = NumberOf(who) + said.Sum(c => c);
        // Hands on the head, or thrown up in a fright, mean the feeling and not the word. But who is sad and holds the mouth has a toothache.
        var mood = Expression.Of(feeling).Mood;
        var isMoved = pose is Pose.Stand or Pose.Shoulders || pose is Pose.Head or Pose.Cheer && mood < 1 || pose == Pose.Mouth && mood >= 0;
        // Who is told to touch the head does just that.
        var isNamed = pose != Pose.Stand && said.Contains($"{pose}", StringComparison.OrdinalIgnoreCase);
        var all = isNamed ? [Plain(pose)] : isMoved && moods.TryGetValue(feeling, out var moved) ? moved : ways[pose];
        var (way, stance) = (all[number % all.Length], stances[number % stances.Length]);
        // Some need their legs themselves.
        return way.Next is not null || way.NearLeg != stances[1].NearLeg ? way
            : way with { NearLeg = stance.NearLeg, FarLeg = stance.FarLeg, At = stance.At, Shadow = stance.Shadow, Lean = way.Lean + stance.Lean, Nod = way.Nod + stance.Nod };
    }

    /// <summary>What comes nearest to it for an animal that has no hands.</summary>
    public static Pose WithPaws(Pose pose) => pose switch
    {
        Pose.Explain or Pose.Promise or Pose.Count or Pose.Beckon or Pose.Refuse => Pose.Point,
        Pose.Ask or Pose.Shrug or Pose.Beg or Pose.Hush => Pose.Think,
        _ => pose,
    };

    // By which words of a line somebody speaks with the hands, and how.
    static readonly (string Words, Pose[] Poses)[] spoken =
    [
        ("hello hi bye goodbye welcome", [Pose.Wave]),
        ("shh quiet quietly secret asleep", [Pose.Hush]),
        ("please thank thanks sorry", [Pose.Beg]),
        ("two three four five six seven eight nine ten count", [Pose.Count]),
        ("no not don't stop can't never wait", [Pose.Refuse]),
        ("come let's hurry follow quick", [Pose.Beckon]),
        ("maybe guess why know", [Pose.Shrug]),
        ("look there that that's", [Pose.Point]),
        ("?", [Pose.Ask, Pose.Think, Pose.Explain, Pose.Shrug]),
        ("!", [Pose.Cheer, Pose.Explain, Pose.Cheer]),
        ("i i'm my me", [Pose.Promise, Pose.Explain, Pose.Point]),
    ];

    /// <summary>What the hands of somebody do who says that.</summary>
    public static Pose For(string line)
    {
        var words = line.ToLowerInvariant().Split([' ', ',', '.', '!', '?', '…'], StringSplitOptions.RemoveEmptyEntries).Append($"{line.LastOrDefault()}");
        Pose[] fitting = spoken.FirstOrDefault(s => s.Words.Split(' ').Intersect(words).Any()).Poses ?? [Pose.Explain, Pose.Point];
        return fitting[line.Sum(c => c) % fitting.Length];
    }
}
