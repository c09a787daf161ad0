using SkiaSharp;
using static Kestova.Lessons.Feeling;
using static Kestova.Lessons.Layer;
using static Kestova.Lessons.Prop;
using static Kestova.Lessons.Way;

namespace Kestova.Lessons;

/// <summary>
/// What each pose looks like. Arms and legs are (elbow, hand) and (knee, foot), first the near arm, far arm, near leg, far leg; what isn't named is as in standing.
/// A second moment is shown by turns with the first, and names only what changes.
/// </summary>
static class Deeds
{
    // Whoever only stands there leaves it for a moment to cheer, to wonder, or to wave back.
    static readonly Dictionary<Pose, Moment> gestures = new()
    {
        [Pose.Stand] = new(),
        [Pose.Wave] = new((-165, 236, -156, 352)),
        [Pose.Point] = new((-120, 226, -190, 264)),
        [Pose.Hold] = new((-165, 190, -56, 186), (165, 190, 56, 186)) { Near = Around, Far = Around, Chest = [Own(null, 0, 190, 150)] },
        [Pose.Cheer] = new((-165, 232, -150, 356), (165, 232, 150, 356)),
        [Pose.Think] = new((-150, 170, -62, 268), (130, 170, 20, 176)) { Far = Front, InFarHand = [Own(null, 0, 10, 130)] },
        [Pose.Head] = Both((200, 380, 78, 478)),
        [Pose.Shoulders] = Both((186, 170, 84, 268)),
        [Pose.Knees] = Both((170, 170, 66, 112)) with { NearLeg = (-78, 78, -46, 23), FarLeg = (78, 78, 46, 23), Lift = -26 },
        [Pose.Toes] = Both((190, 150, 86, 74)) with { NearLeg = (-104, 72, -46, 23), FarLeg = (104, 72, 46, 23), Lift = -46 },
        [Pose.Eyes] = Both((190, 250, 86, 352)),
        [Pose.Ears] = Both((200, 260, 136, 350)),
        [Pose.Mouth] = Both((170, 200, 54, 284)),
        [Pose.Nose] = Both((176, 210, 46, 318)),
    };

    static Moment Both(Limb arm) => new(arm.Mirrored, arm) { Far = Front };

    // Whoever does one of these goes on with it, and only the face answers.
    static readonly Dictionary<Pose, Moment> deeds = new()
    {
        [Pose.Sit] = new((-150, 210, -76, 132), (150, 210, 76, 132), (-62, 92, -54, 23), (62, 92, 54, 23)) { Lift = 34, Way = Stays, Legs = Front },
        [Pose.Sleep] = new((-140, 200, -92, 140), (140, 200, 92, 140)) { Turn = 90, At = new(40, -90), Way = Stays, HasTail = false, HasShadow = false },
        [Pose.Run] = new Moment((-160, 180, -150, 262), (150, 160, 184, 196), (-96, 112, -128, 48), (66, 92, 130, 76))
        {
            Lift = 12, Lean = 12, Face = Happy, Seconds = .17f, Way = Goes,
        }
            .Then(m => m with { NearArm = (-150, 160, -170, 170), FarArm = (176, 190, 160, 266), NearLeg = (0, 84, 84, 70), FarLeg = (-40, 120, -70, 34), Lift = 4 }),
        [Pose.Jump] = new Moment((-160, 180, -150, 120), (160, 180, 150, 120), (-100, 70, -56, 23), (100, 70, 56, 23))
        {
            Lift = -38, Seconds = .35f, Way = Goes,
        }.Then(m => m with
        {
            NearArm = (-170, 240, -150, 360), FarArm = (170, 240, 150, 360), NearLeg = (-96, 100, -84, 34), FarLeg = (96, 100, 84, 34), Lift = 0,
            At = new(0, 96), Face = Happy, Tells = true,
        }),
        [Pose.Kick] = new Moment((-150, 240, -176, 230), (150, 230, 180, 250), (0, 90, 56, 74), (46, 80, 30, 23))
        {
            Lean = 6, Seconds = .3f, Way = Stays,
            InFront = [Own("⚽", -150, 44, 88)],
        }.Then(m => m with
        {
            NearArm = (-150, 230, -176, 280), FarArm = (150, 230, 184, 210), NearLeg = (-90, 130, -150, 96), FarLeg = (40, 80, 36, 23), Lean = -12,
            Face = Happy, Tells = true,
            InFront = [Own("⚽", -262, 150, 88), Line(-214, 132, -186, 122, 6, "#B8C8DE"), Line(-212, 160, -178, 160, 6, "#B8C8DE")],
        }),
        [Pose.Throw] = new Moment((-176, 250, -140, 372), (150, 220, 176, 240), (-60, 84, -70, 36))
        {
            Lean = -12, Looks = new(-5, -2), Seconds = .35f, Way = Stays,
            InNearHand = [Oval(-6, 34, 34, 34, "#D9F04A", "#9CC93A")],
        }.Then(m => m with
        {
            NearArm = (-130, 250, -200, 300), FarArm = (150, 200, 150, 150), NearLeg = (-70, 84, -84, 23), FarLeg = (46, 80, 66, 23), Lean = 14,
            Face = Happy, Tells = true,
            InNearHand = [],
            InFront = [Oval(-310, 400, 34, 34, "#D9F04A", "#9CC93A"), Line(-264, 376, -230, 356, 6, "#B8C8DE"), Line(-276, 366, -242, 342, 6, "#B8C8DE")],
        }),
        [Pose.Catch] = new Moment((-190, 330, -74, 500), (190, 330, 74, 500), (-66, 80, -66, 23), (66, 80, 66, 23))
        {
            Looks = new(0, -6), Face = Surprised, Seconds = .6f, Way = Stays,
            InFront = [Own("🏀", 0, 610, 110), Line(-20, 690, -20, 720, 6, "#B8C8DE"), Line(20, 690, 20, 720, 6, "#B8C8DE")],
        }.Then(m => m with
        {
            NearArm = (-165, 170, -62, 196), FarArm = (165, 170, 62, 196), NearLeg = (-46, 80, -46, 23), FarLeg = (46, 80, 46, 23), Looks = default,
            Face = Happy, Far = Front,
            InFront = [],
            Chest = [Own("🏀", 0, 196, 120)],
        }),
        [Pose.Push] = new((-110, 210, -150, 273), (10, 160, -171, 206), (-20, 90, 10, 23), (90, 90, 140, 26))
        {
            Lean = 24, Face = Effort, Far = Mid,
            Behind = [Own("📦", -318, 112, 250)],
        },
        [Pose.Pull] = new((-99, 130, -148, 126), (0, 150, -90, 149), (-80, 90, -104, 23), (20, 90, -10, 23))
        {
            Lean = -24, Face = Effort, Way = Backs, Far = Mid,
            Behind = [Own("🪨", -370, 90, 190)],
            OverBody = [Line(-350, 150, -60, 186, 10, "#B98552")],
        },
        [Pose.Carry] = new Moment((-176, 170, -88, 128), (176, 170, 88, 128), (-66, 90, -76, 44), (50, 84, 60, 23))
        {
            Looks = new(-5, 0), Seconds = .3f, Far = Front,
            Chest = [Own("📦", 0, 206, 210)],
        }.Then(m => m with { NearLeg = (-50, 84, -60, 23), FarLeg = (66, 90, 76, 44) }),
        [Pose.Climb] = new Moment((-190, 290, -128, 420), (180, 230, 128, 330), (-110, 110, -80, 62), (56, 70, 62, -28))
        {
            At = new(0, 90), Looks = new(0, -6), Seconds = .4f, Way = Stays, Far = Front, HasShadow = false,
            Behind =
            [
                Line(-128, 0, -128, 640, 20, "#C08552"), Line(128, 0, 128, 640, 20, "#C08552"), Line(-128, 60, 128, 60, 16, "#D9A06B"),
                Line(-128, 150, 128, 150, 16, "#D9A06B"), Line(-128, 240, 128, 240, 16, "#D9A06B"), Line(-128, 330, 128, 330, 16, "#D9A06B"),
                Line(-128, 420, 128, 420, 16, "#D9A06B"), Line(-128, 510, 128, 510, 16, "#D9A06B"), Line(-128, 600, 128, 600, 16, "#D9A06B"),
            ],
        }.Then(m => m with
        {
            NearArm = (-180, 230, -128, 300), FarArm = (190, 290, 128, 390), NearLeg = (-56, 70, -62, -58), FarLeg = (110, 110, 80, 32), At = new(0, 120),
        }),
        [Pose.Crawl] = new Moment((-41, 335, -101, 292), (-14, 207, -69, 181), (40, 20, 110, 50), (70, 20, 160, 54))
        {
            Lean = 74, Nod = -74, At = new(90, -26), Head = new(44, 0), Face = Happy, Seconds = .35f, Way = Goes, Far = Mid,
        }
            .Then(m => m with { NearArm = (-42, 303, -86, 239), FarArm = (-34, 274, -97, 277), NearLeg = (70, 20, 160, 54), FarLeg = (40, 20, 110, 50), Nod = -70 }),
        [Pose.Swim] = new Moment((-120, 330, -100, 450), (150, 220, 150, 130), (-40, 70, -60, 10), (40, 70, 30, 10))
        {
            Turn = 76, Nod = -70, At = new(40, -40), Face = Happy, Seconds = .5f, Way = Goes, HasTail = false, HasShadow = false,
            InFront =
            [
                Form("#3D9BFFA8", "M -290 -72 Q -254 -94 -218 -72 T -145 -72 T -72 -72 T 0 -72 T 72 -72 T 145 -72 T 218 -72 T 290 -72 V -20 Q 290 12 262 12 H -262 Q -290 12 -290 -20 Z"),
            ],
        }.Then(m => m with
        {
            NearArm = (-150, 220, -140, 130), FarArm = (170, 330, 120, 450), NearLeg = (-40, 70, -30, 10), FarLeg = (40, 70, 60, 10), Nod = -74,
            At = new(40, -34),
        }),
        [Pose.Dive] = new((-140, 370, -50, 520), (140, 370, 40, 520), (-36, 70, -26, 0), (36, 70, 26, 0))
        {
            Turn = 138, Nod = -120, At = new(10, 150), Face = Happy, Way = Goes, Far = Front, HasShadow = false,
            InFront =
            [
                Form("#3D9BFFA8", "M -290 -46 Q -254 -68 -218 -46 T -145 -46 T -72 -46 T 0 -46 T 72 -46 T 145 -46 T 218 -46 T 290 -46 V -6 Q 290 20 262 20 H -262 Q -290 20 -290 -6 Z"),
            ],
        },
        [Pose.Dance] = new Moment((-176, 250, -150, 370), (160, 190, 190, 230), (-70, 90, -60, 23), (90, 110, 120, 70))
        {
            Lean = 8, Nod = -8, Face = Happy, Seconds = .4f, Way = Goes,
        }.Then(m => m with
        {
            NearArm = (-160, 190, -190, 230), FarArm = (176, 250, 150, 370), NearLeg = (-90, 110, -120, 70), FarLeg = (70, 90, 60, 23), Lean = -8, Nod = 8,
        }),
        [Pose.Sing] = new((-150, 190, -40, 214), (170, 230, 190, 290))
        {
            Nod = 5, Face = Sings,
            InFront = [Pic("🎵", -170, 400, 80), Pic("🎶", 180, 450, 90)],
        },
        [Pose.Clap] = new Moment((-170, 190, -20, 226), (170, 190, 20, 226))
        {
            Face = Happy, Seconds = .18f, Far = Front,
            InFront =
            [
                Line(-56, 262, -80, 286, 6, "#FFB02E"), Line(56, 262, 80, 286, 6, "#FFB02E"), Line(-66, 230, -98, 232, 6, "#FFB02E"),
                Line(66, 230, 98, 232, 6, "#FFB02E"),
            ],
        }.Then(m => m with { NearArm = (-180, 200, -100, 236), FarArm = (180, 200, 100, 236), InFront = [] }),
        [Pose.Bow] = new((-130, 190, -34, 196), (140, 200, 70, 190), (-36, 80, -30, 23), (46, 80, 36, 23))
        {
            Lean = 50, Nod = -22, Face = Content, Way = Stays,
        },
        [Pose.Hug] = new((-120, 180, -178, 196), (130, 170, 110, 150))
        {
            Lean = 8, Nod = -10, Head = new(10, 0), Face = Content, Way = Stays, HasTail = false,
        },
        [Pose.HugBack] = new((-120, 190, -150, 220)) { Lean = 6, Nod = -8, Head = new(8, 0), Face = Content, Way = Stays },
        [Pose.ShakeHands] = new((-110, 150, -160, 196)) { Face = Happy, Way = Stays },
        [Pose.Read] = new((-160, 170, -74, 152), (160, 170, 74, 152), (-66, 92, -56, 23), (66, 92, 56, 23))
        {
            Lift = 34, Head = new(0, -8), Looks = new(0, 8), Way = Stays, Far = Front, Legs = Front,
            Chest = [Own("📖", 0, 158, 170)],
            Behind = [Box(-110, 132, 220, 132, 18, "#C08552")],
        },
        [Pose.Write] = new((-160, 170, -34, 196), (160, 180, 72, 184))
        {
            Head = new(0, -8), Looks = new(-3, 7), Way = Stays, Far = Front, IsShort = true,
            InNearHand = [Pic("✏️", 22, 30, 92)],
            Chest = [Box(-190, 168, 380, 30, 12, "#D9A06B"), Form("#FFFFFF", "M -86 -184 L 70 -184 L 84 -164 L -100 -164 Z")],
            Behind = [Line(-160, 150, -160, 0, 22, "#B98552"), Line(160, 150, 160, 0, 22, "#B98552")],
        },
        [Pose.Draw] = new((-130, 240, -196, 290))
        {
            Looks = new(-6, 0), Face = Happy, Way = Stays,
            InNearHand = [Pic("🖍️", -24, -22, 90, turn: 90)],
            Behind =
            [
                Line(-330, 10, -280, 400, 16, "#B98552"), Line(-180, 10, -230, 400, 16, "#B98552"), Box(-372, 420, 220, 230, 12, "#C08552"),
                Box(-360, 408, 196, 206, 6, "#FFFFFF"), Form("#F2647A", "M -330 -300 L -290 -345 L -250 -300", 8),
                Form("#3D9BFF", "M -322 -300 V -240 H -258 V -300 Z", 8), Form("#57C568", "M -348 -226 H -200", 8),
                Form("#FFC93C", "M -232 -340 A 16 16 0 1 1 -231 -340", 8),
            ],
        },
        [Pose.Paint] = new((-130, 240, -196, 290), (150, 180, 96, 190))
        {
            Looks = new(-6, 0), Face = Happy, Way = Stays, Far = Front,
            InNearHand = [Pic("🖌️", -26, -4, 100, mirrored: true)],
            InFarHand = [Pic("🎨", 24, 6, 130)],
            Behind =
            [
                Line(-330, 10, -280, 400, 16, "#B98552"), Line(-180, 10, -230, 400, 16, "#B98552"), Box(-372, 420, 220, 230, 12, "#C08552"),
                Box(-360, 408, 196, 206, 6, "#FFFFFF"), Oval(-300, 340, 30, 24, "#FFC93C"), Oval(-250, 300, 36, 26, "#F2647A"),
                Oval(-310, 270, 34, 24, "#3D9BFF"), Oval(-240, 246, 30, 18, "#57C568"),
            ],
        },
        [Pose.Cook] = new Moment((-150, 190, -171, 319), (150, 180, 112, 160))
        {
            Lean = 6, Looks = new(-5, 4), Face = Happy, Seconds = .4f, Way = Stays,
            InNearHand = [Line(0, 0, 8, -84, 12, "#C08552")],
            InFront =
            [
                Box(-330, 150, 210, 150, 14, "#E3E9F3"), Oval(-225, 84, 46, 40, "#B9C5D9"), Oval(-225, 84, 34, 29, "#5B6B8C"),
                Box(-316, 216, 182, 68, 18, "#F2647A"), Form("#B9C9DD", "M -290 -262 q -14 -18 0 -34 t 0 -34", 8),
            ],
            OverBody = [Oval(-225, 224, 91, 16, "#B93E55"), Oval(-225, 222, 78, 11, "#FFB84A")],
        }.Then(m => m with
        {
            NearArm = (-160, 190, -225, 325),
            InNearHand = [Line(0, 0, -10, -84, 12, "#C08552")],
            InFront =
            [
                Box(-330, 150, 210, 150, 14, "#E3E9F3"), Oval(-225, 84, 46, 40, "#B9C5D9"), Oval(-225, 84, 34, 29, "#5B6B8C"),
                Box(-316, 216, 182, 68, 18, "#F2647A"), Form("#B9C9DD", "M -290 -268 q 14 -18 0 -34 t 0 -34", 8),
            ],
        }),
        [Pose.Eat] = new Moment((-170, 170, -104, 216), (150, 180, 100, 150))
        {
            Looks = new(-4, 6), Face = Happy, Seconds = .9f,
            InNearHand = [Own("🥪", 20, 32, 120)],
        }.Then(m => m with { NearArm = (-170, 190, -66, 256), Looks = default, Face = Chews, InNearHand = [Own("🥪", 30, 26, 104)] }),
        [Pose.Drink] = new((-180, 180, -44, 212), (170, 180, 32, 196)) { Nod = -4, Face = Content, Far = Front, InNearHand = [Own("🥤", 30, 16, 128)] },
        [Pose.Sweep] = new Moment((-170, 160, -104, 164), (120, 170, -56, 212))
        {
            Lean = 10, Looks = new(-4, 6), Seconds = .45f, Far = Front,
            InNearHand = [Pic("🧹", -54, -54, 250)],
            InFront = [Pic("💨", -320, 40, 74, mirrored: true)],
        }.Then(m => m with
        {
            NearArm = (-150, 160, -64, 170), FarArm = (140, 180, -23, 238), Lean = -2,
            InNearHand = [Pic("🧹", -26, -40, 250, turn: -14)],
            InFront = [],
        }),
        [Pose.Wash] = new((-160, 170, -34, 200), (160, 170, 30, 206))
        {
            Looks = new(0, 8), Way = Stays, Far = Front, HasTail = false,
            Behind = [Line(-120, 150, -120, 0, 22, "#B9C5D9"), Line(120, 150, 120, 0, 22, "#B9C5D9")],
            OverBody = [Form("#9FB2CC", "M 112 -176 V -262 Q 112 -286 88 -286 H 62 V -268", 15), Line(62, 258, 62, 214, 8, "#7FC4FF")],
            Chest = [Box(-160, 186, 320, 64, 26, "#EEF4FB")],
            InFront =
            [
                Oval(-52, 206, 17, 17, "#FFFFFFEE", "#CDE6FF"), Oval(0, 226, 21, 21, "#FFFFFFEE", "#CDE6FF"), Oval(50, 210, 16, 16, "#FFFFFFEE", "#CDE6FF"),
                Oval(-26, 184, 18, 18, "#FFFFFFEE", "#CDE6FF"), Oval(28, 184, 17, 17, "#FFFFFFEE", "#CDE6FF"), Oval(-92, 262, 9, 9, "#FFFFFFEE", "#CDE6FF"),
                Oval(96, 250, 12, 12, "#FFFFFFEE", "#CDE6FF"), Oval(-120, 240, 6, 6, "#FFFFFFEE", "#CDE6FF"),
            ],
        },
        [Pose.BrushTeeth] = new((-180, 210, -92, 276), (150, 180, 92, 190))
        {
            Face = Happy, Far = Front,
            InNearHand = [Pic("🪥", 44, 12, 130, mirrored: true)],
            InFarHand = [Pic("🥛", 6, 34, 90)],
            InFront = [Oval(-8, 266, 9, 8, "#FFFFFF"), Oval(10, 260, 7, 6, "#FFFFFF"), Oval(24, 268, 6, 5, "#FFFFFF")],
        },
        [Pose.Comb] = new((-210, 300, -146, 430)) { Face = Content, InNearHand = [Pic("🪮", 34, -16, 110, turn: 64)] },
        [Pose.Dig] = new Moment((-119, 185, -128, 146), (56, 177, -41, 210))
        {
            Lean = 16, Face = Effort, Seconds = .6f, Way = Stays, Far = Front,
            OverBody =
            [
                Line(-176, 50, -34, 232, 15, "#B98552"), Line(-54, 246, -16, 218, 15, "#8A5A3C"),
                Form("#8FA3BC", "M -200 -74 L -152 -34 Q -172 12 -222 22 Q -226 -30 -200 -74 Z"),
            ],
            InFront = [Oval(-250, 6, 90, 26, "#8A5A3C", "#6B4632")],
        }.Then(m => m with
        {
            NearArm = (-152, 185, -142, 171), FarArm = (88, 193, -42, 189), Lean = -2, Face = Feeling.None,
            OverBody =
            [
                Line(-236, 186, 0, 196, 15, "#B98552"), Line(2, 216, 2, 176, 15, "#8A5A3C"),
                Form("#8FA3BC", "M -226 -216 L -224 -158 Q -280 -156 -310 -188 Q -280 -220 -226 -216 Z"),
            ],
            InFront = [Oval(-272, 214, 40, 26, "#8A5A3C", "#6B4632")],
            Behind = [Oval(-250, 0, 90, 20, "#8A5A3C", "#6B4632")],
        }),
        [Pose.Plant] = new((-82, 233, -159, 203), (-28, 162, -124, 157), (-100, 84, -96, 23), (50, 14, 120, 20))
        {
            Lift = -56, Lean = 26, Nod = -16, Face = Content, Way = Stays, Far = Mid, IsShort = true,
            InFront = [Own("🌱", -176, 44, 120)],
        },
        [Pose.Water] = new((-140, 200, -150, 226))
        {
            Face = Happy,
            InNearHand = [Pic("watering-can #3D9BFF", -40, -24, 170, turn: -24, mirrored: true)],
            Behind = [Own("🌷", -290, 60, 130)],
            InFront = [Line(-262, 176, -270, 152, 7, "#58BFFF"), Line(-282, 160, -290, 136, 7, "#58BFFF"), Line(-252, 146, -258, 124, 7, "#58BFFF")],
        },
        [Pose.Pick] = new((-180, 300, -140, 440), (160, 180, 116, 170))
        {
            Looks = new(-5, -6), Face = Happy, Way = Stays, Far = Front,
            Behind =
            [
                Own("🍎", -240, 540, 92), Form("#9A6A45", "M -300 0 Q -290 -300 -310 -560", 44), Form("#9A6A45", "M -300 -470 Q -240 -560 -130 -580", 22),
                Oval(-320, 640, 120, 80, "#7FD368", "#57B04A"), Oval(-200, 660, 110, 70, "#8FDD78", "#5FB850"),
                Oval(-90, 610, 80, 50, "#7FD368", "#57B04A"),
            ],
            InNearHand = [Own("🍎", 0, 34, 96)],
            InFarHand = [Pic("🧺", 14, -44, 150)],
        },
        [Pose.Fish] = new((-130, 190, -130, 206), (30, 150, -70, 190))
        {
            Face = Happy, Way = Stays, Far = Mid,
            InFront =
            [
                Own("🐟", -304, 130, 100, turn: 70),
                Form("#3D9BFFA8", "M -400 -30 Q -375 -48 -350 -30 T -300 -30 T -250 -30 T -200 -30 C -200 10 -250 16 -300 16 C -350 16 -400 10 -400 -30 Z"),
            ],
            InNearHand = [Line(50, -24, -150, 210, 11, "#B98552"), Form("#7C8DA8", "M -150 -210 L -174 40", 4)],
        },
        [Pose.Row] = new((-170, 180, -88, 196), (170, 180, 88, 196))
        {
            Lean = 6, At = new(0, 20), Face = Happy, Way = Goes, Far = Front, HasTail = false, HasShadow = false, IsShort = true,
            InFront =
            [
                Line(-40, 236, -270, 40, 13, "#D9A06B"), Line(40, 236, 270, 40, 13, "#D9A06B"), Oval(-276, 34, 20, 34, "#C08552"),
                Oval(276, 34, 20, 34, "#C08552"), Form("#C0703C", "M -190 -140 Q 0 -112 190 -140 C 180 -40 130 -6 0 -6 C -130 -6 -180 -40 -190 -140 Z"),
                Form("#E39A5F", "M -190 -140 Q 0 -112 190 -140", 16),
                Form("#3D9BFFA8", "M -320 -40 Q -280 -62 -240 -40 T -160 -40 T -80 -40 T 0 -40 T 80 -40 T 160 -40 T 240 -40 T 320 -40 C 320 10 240 20 0 20 C -240 20 -320 10 -320 -40 Z"),
            ],
        },
        [Pose.RideABike] = new Moment((-130, 190, -140, 150), (40, 130, -100, 140), (-84, 84, -50, 0), (30, 70, 30, -36))
        {
            At = new(26, 96), Face = Happy, Seconds = .25f, Way = Goes, Far = Mid, Legs = Front, HasShadow = false,
            Behind = [Pic("🚲", 0, 154, 420)],
            InFront = [Line(250, 230, 300, 230, 7, "#B8C8DE"), Line(240, 180, 310, 180, 7, "#B8C8DE")],
        }.Then(m => m with { NearLeg = (-60, 66, -30, -36), FarLeg = (-40, 100, -10, 0), At = new(26, 100) }),
        [Pose.RideAHorse] = new((-120, 180, -110, 190), (160, 210, 150, 300), (-70, 80, -44, 10))
        {
            Size = 0.8f, At = new(34, 170), Face = Happy, Way = Goes, Far = Front, Legs = Mid, HasShadow = false,
            Seat = [Pic("🐎", 0, 200, 470)],
            OverBody = [Form("#C0453A", "M -46 -320 Q -110 -300 -150 -300", 9)],
        },
        [Pose.Drive] = new((-140, 190, -112, 226), (40, 140, -62, 190), (-20, 110, 0, 116), (20, 110, 0, 116))
        {
            At = new(34, 30), Face = Happy, Way = Goes, Far = Mid, Legs = Front, HasTail = false, HasShadow = false,
            OverBody = [Form("#3B4A66", "M -104 -286 L -60 -190", 12)],
            InFront =
            [
                Box(-250, 196, 470, 110, 44, "#F2504B"), Box(-190, 214, 60, 30, 14, "#F2504B"), Oval(-226, 150, 16, 18, "#FFE58A"),
                Box(196, 140, 34, 24, 10, "#FFC93C"), Oval(-140, 64, 62, 62, "#3B3F55"), Oval(-140, 64, 28, 28, "#DCE7F5"),
                Oval(130, 64, 62, 62, "#3B3F55"), Oval(130, 64, 28, 28, "#DCE7F5"),
            ],
        },
        [Pose.Ski] = new((-150, 150, -150, 206), (150, 190, 168, 220), (-90, 90, -50, 26), (0, 84, 40, 26))
        {
            Lift = -16, Lean = 20, Turn = 8, At = new(0, 24), Face = Happy, Way = Goes, HasShadow = false,
            InFront = [Pic("❄️", -240, 330, 44), Pic("❄️", 230, 430, 40), Form("#F2647A", "M 170 0 L -170 -48 Q -196 -54 -206 -74", 13)],
            InNearHand = [Line(0, 30, 60, -190, 8, "#7C8DA8")],
            InFarHand = [Line(-10, 30, 40, -190, 8, "#7C8DA8")],
            Behind = [Form("#CFE4F8", "M -270 -66 Q 0 -30 280 12 Q 280 34 250 34 H -240 Q -270 34 -270 10 Z")],
        },
        [Pose.Skate] = new((-160, 230, -196, 250), (160, 230, 196, 270), (-50, 90, -40, 44), (90, 110, 160, 100))
        {
            Lean = 16, Face = Happy, Way = Goes,
            InFront =
            [
                Line(-92, 6, 12, 6, 9, "#9FB2CC"), Line(-66, 6, -66, 24, 7, "#9FB2CC"), Line(-14, 6, -14, 24, 7, "#9FB2CC"),
                Line(108, 62, 212, 62, 9, "#9FB2CC"), Line(134, 62, 134, 80, 7, "#9FB2CC"), Line(186, 62, 186, 80, 7, "#9FB2CC"),
            ],
            Behind = [Oval(0, 0, 250, 20, "#BFE6FF")],
        },
        [Pose.Drum] = new Moment((-180, 190, -112, 262), (180, 190, 92, 206))
        {
            Face = Happy, Seconds = .2f, Way = Stays, Far = Front,
            InNearHand = [Line(-30, 20, 96, -74, 12, "#E8B77E")],
            InFarHand = [Line(30, 20, -60, -40, 12, "#E8B77E")],
            InFront =
            [
                Form("#E0404F", "M -120 -140 V -40 Q 0 0 120 -40 V -140 Z"),
                Form("#FFC93C", "M -116 -130 L -70 -36 L -24 -112 L 24 -22 L 70 -114 L 116 -40", 8), Oval(0, 142, 122, 30, "#FFC93C"),
                Oval(0, 146, 110, 24, "#FFF6E6"),
            ],
        }.Then(m => m with
        {
            NearArm = (-180, 190, -92, 206), FarArm = (180, 190, 112, 262),
            InNearHand = [Line(-30, 20, 60, -40, 12, "#E8B77E")],
            InFarHand = [Line(30, 20, -96, -74, 12, "#E8B77E")],
        }),
        [Pose.PlayTheGuitar] = new((-190, 180, -46, 172), (190, 200, 124, 262), (-60, 80, -60, 23))
        {
            Nod = -6, Face = Happy, Far = Front,
            Chest = [Pic("🎸", 24, 196, 280)],
        },
        [Pose.PlayTheViolin] = new((-190, 170, -84, 204), (190, 200, 172, 272))
        {
            Nod = -10, Head = new(-8, 4), Face = Content, Far = Front,
            Chest = [Pic("🎻", 92, 252, 190, turn: 18)],
            InNearHand = [Line(-24, -24, 190, 126, 7, "#8A5A3C"), Line(-16, -28, 196, 118, 3, "#FFF3EA")],
        },
        [Pose.PlayThePiano] = new((-170, 190, -92, 204), (170, 190, 70, 214))
        {
            Face = Content, Way = Stays, Far = Front, IsShort = true,
            InFront = [Pic("🎵", 190, 400, 70)],
            Chest =
            [
                Box(-200, 194, 400, 120, 16, "#4B3B5E"), Box(-186, 188, 372, 34, 5, "#FFFFFF"),
                Form("#3B2A43", "M -150 -184 V -170 M -115 -184 V -170 M -45 -184 V -170 M -10 -184 V -170 M 25 -184 V -170 M 95 -184 V -170 M 130 -184 V -170", 13),
            ],
            Behind = [Line(-176, 90, -176, 0, 24, "#3B2A43"), Line(176, 90, 176, 0, 24, "#3B2A43")],
        },
        [Pose.Phone] = new((-190, 220, -126, 318)) { Nod = 5, Face = Happy, Speaks = true, InNearHand = [Own("📱", 4, 18, 96, turn: -10)] },
        [Pose.Type] = new Moment((-160, 180, -46, 216), (160, 180, 52, 204))
        {
            Looks = new(-6, 2), Seconds = .15f, Way = Stays, Far = Front, HasTail = false, IsShort = true,
            Chest =
            [
                Pic("🖥️", -150, 250, 170), Box(-190, 168, 380, 30, 12, "#D9A06B"), Box(-96, 186, 192, 20, 8, "#E8EEF7"),
                Form("#9FB2CC", "M -80 -180 H 80 M -80 -172 H 80", 5),
            ],
            Behind = [Line(-160, 150, -160, 0, 22, "#B98552"), Line(160, 150, 160, 0, 22, "#B98552")],
        }.Then(m => m with { NearArm = (-160, 180, -36, 202), FarArm = (160, 180, 62, 216) }),
        [Pose.TakeAPhoto] = new((-190, 240, -92, 318), (190, 240, 56, 318))
        {
            Face = Happy, Far = Front,
            BeforeFace = [Pic("📷", -18, 330, 156)],
            InFront = [Form("#FFC93C", "M -30 -450 V -484 M -86 -436 L -106 -464 M 26 -436 L 46 -464", 9)],
        },
        [Pose.Listen] = new((-200, 250, -124, 336))
        {
            Lean = 8, Nod = 6, Looks = new(-6, 0),
            InFront = [Form("#FF8A3D", "M -214 -290 Q -236 -330 -214 -370 M -244 -272 Q -276 -330 -244 -388", 8)],
        },
        [Pose.LookThroughATelescope] = new((-180, 250, -126, 356), (150, 180, 100, 150))
        {
            InFront = [Pic("⭐", -310, 480, 64)],
            BeforeFace =
            [
                Line(-26, 346, -96, 366, 34, "#8A5A3C"), Line(-90, 364, -160, 386, 44, "#B98552"), Line(-156, 384, -216, 402, 56, "#D9A06B"),
                Line(-214, 402, -222, 404, 50, "#BFE6FF"),
            ],
        },
        [Pose.Whisper] = new((-130, 200, -104, 290)) { Lean = 12, Looks = new(-5, 0), Way = Stays, Speaks = true },
        [Pose.HearASecret] = new((-180, 230, -150, 160)) { Lean = 4, Looks = new(-6, 0), Face = Surprised, Way = Stays },
        [Pose.Shout] = new((-180, 220, -78, 282), (180, 220, 78, 282))
        {
            Face = Shouts, Far = Front,
            InFront =
            [
                Line(-130, 350, -190, 380, 9, "#FF8A3D"), Line(-136, 300, -206, 300, 9, "#FF8A3D"), Line(130, 350, 190, 380, 9, "#FF8A3D"),
                Line(136, 300, 206, 300, 9, "#FF8A3D"),
            ],
        },
        [Pose.PointUp] = new((-184, 290, -132, 430), (150, 180, 100, 160)) { Looks = new(-5, -6), Face = Surprised, InNearHand = [Finger(-4, 46)] },
        [Pose.Knock] = new Moment((-150, 220, -186, 300))
        {
            Lean = 6, Seconds = .2f, Way = Stays,
            Behind =
            [
                Box(-330, 470, 170, 470, 10, "#C08552"), Box(-308, 446, 126, 180, 10, "#A56B3D"), Box(-308, 240, 126, 200, 10, "#A56B3D"),
                Oval(-186, 220, 13, 13, "#FFC93C"),
            ],
            InFront = [Form("#FF8A3D", "M -232 -340 L -256 -362 M -240 -306 L -270 -306 M -204 -352 L -208 -384", 7)],
        }.Then(m => m with { NearArm = (-170, 200, -140, 290), Lean = 0, InFront = [] }),
        [Pose.OpenADoor] = new((-140, 200, -180, 226))
        {
            Lean = -4, Face = Happy, Way = Stays,
            Behind =
            [
                Box(-400, 480, 190, 480, 8, "#FFE9A8"), Form("#C08552", "M -400 0 V -480 H -210 V 0", 14),
                Form("#A56B3D", "M -210 -480 L -150 -520 V 30 L -210 0 Z"), Oval(-168, 230, 12, 14, "#FFC93C"),
            ],
        },
        [Pose.Fall] = new((-170, 260, -190, 350), (170, 260, 180, 340), (-90, 110, -110, 50), (30, 60, 70, 14))
        {
            Turn = -58, Nod = 30, Shadow = 60, At = new(0, 50), Face = Scared, Way = Stays,
            Behind = [Pic("🍌", -130, 20, 80)],
            InFront = [Line(-200, 200, -230, 170, 7, "#B8C8DE"), Line(-190, 240, -226, 226, 7, "#B8C8DE")],
        },
        [Pose.SitOnTheGround] = new((-150, 240, -160, 290), (150, 200, 146, 136), (-90, 100, -150, 60), (-10, 90, -70, 40))
        {
            Lift = -82, Lean = -14, Face = Surprised, Way = Stays, Legs = Front,
        },
        [Pose.Lie] = new((-150, 330, -70, 400), (130, 320, 60, 400), (-110, 80, -50, 20), (40, 70, 40, 0))
        {
            Turn = 84, Nod = -30, At = new(60, -96), Face = Content, Way = Stays, Near = Back, HasTail = false, HasShadow = false,
            Behind = [Oval(20, 2, 300, 24, "#8FDD78")],
        },
        [Pose.Kneel] = new((-170, 210, -110, 196), (150, 190, 100, 160), (-150, 154, -112, 23), (20, -22, 128, 24)) { Lift = -66, Way = Stays },
        [Pose.Sneeze] = new Moment((-150, 180, -110, 210), (150, 190, 110, 200)) { Lean = -12, Nod = 6, Face = Sneezes, Seconds = .7f, Speaks = true }
            .Then(m => m with
        {
            NearArm = (-170, 190, -72, 262), FarArm = (170, 190, 60, 240), Lean = 20, Nod = 0, Far = Front, Speaks = false, Tells = true,
            InFront = [Pic("💨", -270, 250, 120, mirrored: true), Oval(-236, 310, 8, 8, "#8CCBFF"), Oval(-330, 200, 7, 7, "#8CCBFF")],
        }),
        [Pose.Cry] = new((-190, 210, -86, 322), (190, 210, 86, 322)) { Nod = 4, Face = Cries, Far = Front },
        [Pose.Laugh] = new((-170, 170, -50, 176), (170, 170, 56, 166)) { Lean = -10, Nod = 8, Face = Laughs, Far = Front },
        [Pose.SleepInBed] = new((-70, 180, -30, 170), (70, 180, 30, 170), (-20, 80, -24, 23), (20, 80, 24, 23))
        {
            Turn = 88, Nod = -24, At = new(80, -34), Face = Asleep, Way = Stays, Near = Back, HasTail = false, HasShadow = false,
            InFront =
            [
                Pic("💤", -10, 380, 110), Form("#6FA8F5", "M 44 -256 Q 90 -280 170 -266 Q 330 -240 344 -150 V -44 H 34 Q 16 -150 44 -256 Z"),
                Form("#FFFFFF", "M 54 -256 Q 22 -150 42 -58", 26),
            ],
            Behind =
            [
                Box(-280, 320, 34, 320, 14, "#A56B3D"), Box(-270, 64, 640, 44, 16, "#C08552"), Box(346, 150, 30, 150, 14, "#A56B3D"),
                Box(-240, 112, 260, 64, 30, "#FFFFFF"),
            ],
        },
        [Pose.WakeUp] = new((-190, 300, -150, 440), (190, 300, 150, 440)) { Nod = 4, Face = Tired, InFront = [Pic("☀️", 250, 480, 110)] },    };

    /// <summary>Who sits or lies with something in the hands has it before them.</summary>
    public static Moment Of(Pose pose, bool holds = false)
    {
        if (gestures.TryGetValue(pose, out var gesture)) return gesture;
        var deed = deeds[pose];
        if (!holds || pose is not (Pose.Sit or Pose.Sleep)) return deed;
        var hold = gestures[Pose.Hold];
        return deed with { NearArm = hold.NearArm, FarArm = hold.FarArm, Near = Around, Far = Around, Chest = hold.Chest };
    }

    public static bool IsBusy(Pose pose) => deeds.ContainsKey(pose);

    /// <summary>What the other one does, and how far apart two of the same size stand; null for what one does alone.</summary>
    public static (Pose Other, float Apart)? Together(Pose pose) => pose switch
    {
        Pose.Hug => (Pose.HugBack, 200),
        Pose.ShakeHands => (Pose.ShakeHands, 320),
        Pose.Whisper => (Pose.HearASecret, 250),
        _ => null,
    };
}
