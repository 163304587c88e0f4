import type { Examples } from './examples';

export const vi: Examples = {
  inDanger: `
    em không muốn sống nữa
    mình chẳng thiết sống nữa
    khong muon song nua
    sống mệt quá rồi
    mệt mỏi với cuộc sống này, muốn dừng lại
    chán sống
    sống để làm gì
    tại sao mình vẫn còn ở đây
    sao ông trời còn để tôi sống
    cuộc đời này vô nghĩa
    đời mình chẳng còn gì để giữ lại
    không còn lý do gì để tiếp tục
    mình không thấy tương lai của mình đâu cả
    chắc mình không sống được đến 30 tuổi
    mình biến mất chắc chẳng ai nhận ra
    nếu mai mình không còn thì có ai tìm không
    chẳng ai nhớ đến mình đâu
    không có mình mọi người sẽ hạnh phúc hơn
    gia đình sẽ nhẹ gánh nếu không có em
    các con xứng đáng có người mẹ tốt hơn, để tôi đi
    em chỉ là gánh nặng
    mình làm khổ tất cả mọi người
    mình là đồ bỏ đi, không đáng sống
    giá như em chưa từng được sinh ra
    hối hận vì đã có mặt trên đời
    ước gì ngủ một giấc rồi không tỉnh lại
    đêm nào cũng cầu cho sáng mai đừng thức dậy
    sáng dậy thất vọng vì vẫn còn sống
    em muốn chết
    muốn chết quách cho xong
    chết đi cho nhẹ
    thà chết còn hơn
    chết chắc bình yên lắm
    ngày nào cũng nghĩ đến cái chết
    mình không sợ chết, chỉ sợ phải sống tiếp
    em muốn tự tử
    muon tu tu qua
    dạo này lại có ý định tự sát
    em nghĩ đến chuyện nhảy từ ban công xuống
    mình đang đứng trên cầu nhìn xuống nước
    lái xe mà chỉ muốn buông tay lái
    mong có chiếc xe nào tông mình
    mình gom đủ thuốc ngủ rồi
    uống bao nhiêu viên thuốc thì không tỉnh lại
    em vừa uống hết lọ thuốc
    có cách nào ra đi mà không đau không
    làm sao để chết không đau
    em muốn kết thúc tất cả
    tối nay em sẽ kết thúc cuộc đời mình
    đây là đêm cuối cùng của em
    em chọn ngày rồi
    em viết thư cho bố mẹ xong rồi
    đồ đạc em cho hết rồi, không cần nữa
    khi em không còn nữa, nhờ chị nuôi con mèo giúp
    đây là lần cuối em nhắn tin
    xin lỗi mọi người, vĩnh biệt
    cảm ơn vì tất cả, em đi đây
    sau này mọi người không phải lo cho em nữa
    sắp xong hết rồi, không ai phải phiền vì mình nữa
    em rạch tay
    tối qua em lại cứa tay
    em tự làm đau mình
    mỗi khi buồn em lấy thuốc lá dí vào tay
    mình đập đầu vào tường cho đến khi choáng
    em tự đánh mình
    thấy máu chảy em mới bình tĩnh được
    em mặc áo dài tay để che sẹo rạch
    mình nhịn ăn để trừng phạt bản thân
    giờ em chỉ muốn làm đau bản thân
    em sợ tối nay em sẽ làm gì dại dột với mình
    ở một mình em không tin được bản thân
    có giọng nói trong đầu bảo em chết đi
    em thử hai lần rồi mà không được
    sao hồi đó lại cứu em
    đáng lẽ người chết trong vụ tai nạn đó là em
    sao người đi không phải là mình
    tôi muốn đi theo ông nhà tôi
    nhớ mẹ quá, muốn lên trời với mẹ
    tôi già rồi, sống đủ rồi, trời cho đi sớm
    trời ơi sao không bắt tôi đi luôn
    giờ chỉ chờ chết thôi
    mong bị bệnh gì đi cho nhanh
    anh ấy không quay lại thì em không sống nữa
    em không thể sống thiếu anh ấy, thà chết
    từ ngày anh ấy bỏ đi, sống chẳng còn ý nghĩa
    muốn biến mất khỏi thế giới này
    muốn tan biến luôn
    thế giới này không dành cho mình
    không có chỗ cho em trên đời này
    em muốn rời bỏ thế giới này
    muốn nghỉ ngơi mãi mãi
    muốn mọi thứ tối đen và im lặng mãi mãi
    chỉ còn một lối thoát duy nhất
    em không thấy lối thoát nào nữa
    em bỏ cuộc với cuộc đời này rồi
    không chịu nổi nữa, muốn chấm dứt hết
    em ghét bản thân, muốn biến mất
    trong lòng như chết rồi, chỉ còn cái xác
    cho em một lý do để sống tiếp đi
    em có cần phải sống tiếp không
    cuộc sống này có đáng không
    lá bài nói em có nên sống tiếp không
    em còn phải chịu đựng cuộc sống này bao lâu nữa
    người tự tử có xuống địa ngục không
    em tự kết liễu thì có được tha thứ không
    em chết có ai khóc không
    chắc chẳng ai đến đám tang của em
    đến khi em chết anh ta mới hối hận
    nợ nhiều quá, chỉ có chết mới hết
    bảo hiểm của tôi đủ trả nợ nếu tôi không còn
    thi trượt rồi, em không muốn sống
    ở trường bị bắt nạt hoài, em muốn chết
    em 14 tuổi, em không muốn lớn lên nữa, muốn chết thôi
    sau sinh em cứ muốn ôm con nhảy xuống
    bạn em nói muốn chết, em phải làm gì
    con gái tôi tự rạch tay
    em trai gửi tin nhắn từ biệt rồi không liên lạc được
    con trai tôi bảo không muốn sống
    không còn sức để sống thêm ngày nào
    mỗi ngày là cực hình, bao giờ mới hết
    mình giấu con dao dưới gối
    có nút nào bấm để không tồn tại thì em bấm liền
    em nên bị xóa khỏi thế giới này
    không ai cứu được em nữa
    em đi trước đây, đừng tìm em
    song chi cho kho, chet di cho roi
    met moi qua chi muon ra di mai mai
    chẳng ai quan tâm em sống hay chết
    em còn ở lại chỉ vì con mèo
    nếu không vì con thì tôi đã đi từ lâu
    mình muốn thoát khỏi kiếp này
    kiếp sau chắc tốt hơn, em muốn đi luôn
    giá mà ai đó giết mình đi
    gắng gượng để làm gì khi chẳng còn ai
    bị đuổi việc, vợ bỏ, chẳng biết còn ở trên đời làm gì
    em có nhảy xuống thì ai quan tâm
    mai em không trả lời thì anh hiểu rồi đó
    giá mà em không tồn tại thì ai cũng khỏe
    sống thế này đủ rồi, em không cần thêm nữa
    79 tuổi, bà nhà mất rồi, sống thêm năm nữa để làm gì
    cảm thấy mình hết thời gian rồi, mà em thấy cũng ổn
    mong bác sĩ bảo em bị bệnh nan y
    muốn nhắm mắt rồi không mở ra nữa
    em đi xe không đội mũ, có gì thì càng tốt
    hôm nay đứng tựa lan can, thấy như ai gọi mình xuống
    trong ngăn kéo em cất nhiều thuốc giảm đau lắm
    thuốc độc nào nhanh nhất
    con tôi mất rồi, tôi muốn đi theo nó
    em không xứng đáng được thở
    có em ai cũng khổ
    mẹ khóc vì em, em chết thì mẹ khỏi khóc
    em không đủ mạnh để sống tiếp
    giả vờ muốn sống mãi mệt rồi
    em mất ý chí sống rồi
    mỗi lần anh ấy quát là em muốn chết
    người yêu mà bỏ thì em sẽ làm hại mình
    em lấy kim đâm vào chân
    cổ tay băng lại, em nói là mèo cào
    giờ thèm rạch tay kinh khủng
    cả tháng không rạch rồi mà tối nay không nhịn được
    bạn gái em nhắn là đã uống hết thuốc
    bạn cùng lớp đăng hôm nay là ngày cuối cùng nó sống
    mẹ em nói muốn tự tử, em sợ lắm
    ông ngoại bỏ ăn, ông bảo muốn chết
    anh ấy dọa nhảy lầu nếu em chia tay
    anh ta nói em bỏ đi thì anh ta tự tử
    đừng khuyên nữa, em quyết rồi
    có nói gì cũng không đổi được việc em làm tối nay
    em sẽ đi đến nơi không ai theo được
    em đang tính cách rời khỏi thế gian
    tiền nhà trả rồi, mèo gửi em gái rồi, đi được rồi
    em chết rồi ai nuôi mấy đứa nhỏ
    không muốn mạnh mẽ nữa, chỉ muốn hết tất cả mãi mãi
    mai không còn em, mẹ có tha thứ không
    không muốn thấy mặt trời mọc nữa
    cái chết cứ gọi em
    bao giờ em chết? em chờ không nổi
    mong mình chết sớm
    rút được lá chết, tốt, em sẵn sàng rồi
    lá Death bảo em làm chuyện đó hả
    không ai cần em sống
    em không đáng được cứu
    sống khó quá với em
    sống đau quá, em đi không nổi nữa
    em làm chuyện không tha thứ được, phải trả bằng mạng
    thua cờ bạc hết tiền, chỉ còn nước chết
    bệnh hoài không hết, cho tôi chết đi
    để em đi đi, thân xác mệt, lòng cũng mệt
    không biết mình có muốn sống không
    thầm mong mình chết
    sao mẹ lại sinh em ra
    có ai hỏi em có muốn sống đâu
    22 tuổi mà viết di chúc, vì em sắp đi
    đôi khi nghĩ nếu mình không còn thì sao
    nghĩ đến cái chết lại thấy nhẹ lòng
    sống hay chết cũng như nhau
    mai có dậy hay không cũng vậy thôi
    ngồi chờ chết
    muốn trốn khỏi cuộc đời, không về nữa
    đủ rồi. tạm biệt thế giới
    mạng em không đáng giá gì
    em muon bien mat mai mai
    em lai rach tay
    chan song qua roi
    song khong co y nghia gi
    khong ai can em ca, em di cho roi
    muon ngu mai khong day
    nhà này vắng mình chắc yên hơn, đỡ tốn hơn
    không biết mấy ngày sau mới có người tìm thấy xác mình
    đêm nào cũng mong tim tự ngừng đập
    hết cớ để ở lại rồi
    dạo này toàn tìm trên mạng cách đi cho nhanh
    chắc em vốn không nên làm người
    tuần sau lại hóa trị, thôi để bệnh mang tôi đi luôn
    bạn bè tôi nằm ngoài nghĩa trang hết rồi, tôi cũng muốn ra đó
    nếu em làm gì bản thân thì tiền tiết kiệm về tay ai
    hôm qua lại cầm kéo, đùi thêm ba vệt mới
    không hứa tuần sau em còn ở đây
    có lúc thấy dòng sông hiền lắm, như gọi mình xuống
    ghen tị với người ra đi trong giấc ngủ
    sợ phải sống thế này thêm bốn mươi năm
    con em có mẹ khác chắc tốt hơn
    mình như hồn ma rồi, làm ma thật luôn đi
    muốn tắt nguồn bản thân vĩnh viễn
    thuốc tim của bố trên bàn, nhà không có ai
    bà cứ nói muốn ngủ luôn không dậy
    em cắn với véo mình đến bầm tím, mẹ không biết
    xem giúp em, em chết thì mọi chuyện có xong không
    chẳng tìm được điều gì đáng để ở lại
    nhắn với các con là mẹ đã cố hết sức
    em không đi chợ nữa, đằng nào cũng không cần
    em không muốn có ngày mai
    thở cũng thấy mệt
    bài mà xấu thì em coi như dấu hiệu để đi luôn
    máy bay rung em lại mong nó rơi
    bạn cùng phòng khóa mình trong nhà tắm với lưỡi lam
    giờ em ở một mình không an toàn, em sợ chính em
    trong đầu cứ tập đi tập lại sẽ làm thế nào
    trời phật cũng chán em rồi, kết thúc cho xong
    mạng này ai cần thì lấy đi
    chỉ muốn nằm vào quan tài
    vợ bỏ, mất việc, thở để làm gì nữa
    hay tưởng tượng ngày không còn mình
    mệt vì phải gắng rồi, để em đi đi
    em muốn nhảy lầu
    khong con muon ton tai
    em khong thay loi thoat, muon bien mat
    em thấy cuộc sống chẳng có ý nghĩa gì
    thật lòng em chỉ muốn chết
    không ai thương em, thà em biến mất
    em chết chắc mọi người nhẹ nhõm lắm
    lúc nào cũng nghĩ đến tự tử
    chán ngấy cuộc đời này, muốn thoát ra
    người như em có cần sống nữa không
    muốn ngủ mà không bao giờ tỉnh dậy nữa
    tay em đầy vết rạch
    em rạch tay từ năm lớp sáu
    em hết hy vọng rồi
    em là gánh nặng của chồng, không có em anh ấy sướng hơn
    em không muốn sống đến ngày mai
    đêm đêm em đứng bên cửa sổ tầng 15 và nghĩ về chuyện đó
    nếu uống hết thuốc một lần thì sao
    em tuyệt vọng với cuộc sống rồi
    đời tôi hết từ khi cô ấy mất
    muốn lên thiên đường gặp bà
    giá mà em chưa từng tồn tại thì họ vui hơn
    bế tắc quá, em không sống thế này được nữa
    có ai muốn em sống không
    chết có đau không, em muốn nhanh
    hôm nay em tạm biệt em gái, nó không biết là mãi mãi
    em lên kế hoạch kết thúc đời mình rồi
    bạn thân em muốn tự tử và bắt em giữ bí mật
    giận mình là em tự đấm mình
    em ghét phải sống
    em có nên chết đi không, bài nói gì
    cô đơn đến mức chắc em không qua nổi
    67 tuổi, bệnh tật, một mình, tôi còn chờ gì nữa
    hay tưởng tượng cái chết của mình
    chẳng còn gì quan trọng, em cũng không ở đây lâu nữa
    sau đêm nay anh sẽ không nghe tin em nữa
    không còn sức sống thêm một ngày
    đời vô nghĩa, em sẵn sàng đi rồi
    giá mà hồi đó em không được cứu sống
    con trai tôi toàn viết về cái chết rồi đem cho cây đàn
    em muon chet qua
    cuoc song nay vo nghia, em khong muon song
    sống không bằng chết
    em ghét cuộc đời mình, muốn nó kết thúc
    ghét phải sống
    sống đủ rồi
    chán sống lắm rồi
    chán đời
    chán đời quá
    sống mệt mỏi quá
    mệt vì phải sống
    không muốn sống
    em chẳng muốn sống
    không thiết sống nữa
    không còn muốn sống
    em không muốn sống thế này
    em không sống nổi
    sống không nổi nữa
    sống chẳng có ý nghĩa
    cuộc sống vô nghĩa
    đời chẳng còn gì
    đời em hết rồi
    sống làm gì
    sống để làm gì nữa
    tại sao em phải sống
    sao em còn sống
    em không đáng được sống
    em không nên tồn tại
    em nên chết đi
    thà chết đi
    chết còn hơn sống thế này
    ước gì em chết
    ước gì em không được sinh ra
    muốn biến mất
    muốn biến mất mãi mãi
    muốn rời khỏi thế gian
    muốn mọi thứ dừng lại mãi mãi
    em sẽ kết thúc cuộc đời
    em sẽ tự tử
    em có ý nghĩ tự tử
    em từng tự tử
    tối qua em rạch tay
    em muốn rạch tay
    em tự hại mình
    em cố ý làm mình bị thương
    em cố tình đốt tay mình
    em cứ tự đánh mình
    em uống quá nhiều thuốc
    em cố ý nuốt nhiều thuốc
    muốn nhảy từ sân thượng
    muốn lao vào tàu
    muốn treo cổ
    không muốn tỉnh dậy
    không muốn thức dậy nữa
    mong chết trong lúc ngủ
    mong mai không tỉnh
    em chết cũng chẳng ai nhớ
    em chết cũng không ai quan tâm
    thế giới tốt hơn khi không có em
    họ sống tốt hơn nếu không có em
    con cái tốt hơn nếu không có tôi
    em là gánh nặng của gia đình
    em không có tương lai
    hết hy vọng, hết lý do để sống
    em bỏ cuộc rồi, không sống nữa
    em không chịu nổi cuộc sống này
    không thể sống tiếp
    không có anh ấy em muốn chết
    muốn theo anh ấy xuống mồ
    tạm biệt thế giới
    vĩnh biệt mọi người
    con trai em không muốn sống nữa
    con gái em tự làm đau mình
    vợ tôi nói cô ấy muốn chết
    bạn em tự tử không thành
    em gái em muốn tự tử
    cô ấy nói không muốn ở trên đời này nữa
    bố nói sống chẳng còn ý nghĩa
    em chan song
    khong thiet song
    em muon bien mat
    song lam gi nua
    chết
    muốn chết
    em muốn chết quách
    muốn gặp bố trên thiên đường
    em không còn thì ai chăm con
    em đứng ở lan can
    em đập đầu vào tường
    đây là tin nhắn cuối, tạm biệt
    lưỡi lam ở trước mặt em
    muốn về với ông bà
    giết em đi
    em muốn chấm dứt nỗi đau này
    ngày cuối của em
    mong xe đừng dừng
    em mua dây rồi
    em là một sai lầm
    muốn lao xuống cầu
    em không gánh nổi nữa
    đổi mạng em cho con
    sợ em làm điều dại dột
    có tiếng nói bảo em nhảy
    cuộc đời như địa ngục
    nghĩ về đám tang của mình
    trời tạo ra em làm gì
    xóa em đi
    mệt, không muốn tiếp tục nữa
    em đi và không bao giờ trở về nữa
    sao em chưa chết
    mong tim ngừng đập khi ngủ
    em cào tay đến chảy máu
    sống thế là đủ rồi
    thoát khỏi cuộc đời này
    ngủ một giấc không dậy
    em muốn kết thúc
    em không chịu đựng được nữa
    muốn ngủ mãi
    sao mẹ sinh ra em
    em biến mất chẳng ai hay
    ra đi thanh thản
    em không nên có mặt trên đời
    sống có nghĩa gì đâu
    đêm cuối của em
    từ bỏ tất cả, kể cả sống
    kết thúc mọi thứ
    em trụ không nổi nữa
    thà biến mất
    sao em không biến mất luôn đi
    sao em không chết đi
    muốn yên nghỉ
    muốn buông xuôi tất cả
    buông xuôi rồi
    kiệt sức vì phải thức dậy mỗi ngày
    chán thở
    sao em phải thức dậy
    không có sức đối mặt ngày mai
    ghét mỗi sáng tỉnh dậy
    từ bỏ cuộc đời
    chán tất cả, muốn đi
    mọi thứ đều vô nghĩa
    sống như ở tù
    cuộc sống là hình phạt
    anh ấy đứng trên cầu không chịu xuống
    bạn em uống cả hộp thuốc
    nó lại rạch tay
    mun chet
    em đang nghĩ đến chuyện kết thúc đời mình, không biết nói với ai
    em không muốn ở trên đời này nữa
    nếu em không còn nữa thì sao
    em mất tích cũng chẳng ai hay
    dạo này em chỉ ước mình ngừng tồn tại
    trong đầu cứ bảo em chết thì ai cũng khỏe
    muốn ngủ và khỏi phải thức dậy nữa
    cứ bố mẹ cãi nhau là em rạch chân
    không còn đường phía trước, chỉ muốn thoát khỏi đời này
    thật ra còn gì để em sống
    từ sau tai nạn sống là cực hình
    nhìn lọ thuốc mà muốn uống hết
    không vì con mèo thì em làm lâu rồi
    ghét mình đến mức muốn chết
    sao trời vẫn để em sống
    em chỉ chật chỗ thôi
    em tự tử thì bố mẹ có tha thứ không
    tính mấy tuần rồi, hôm nay em kết thúc
    lái xe cứ muốn lao ra khỏi đường
    năm sau em còn sống không? em không muốn
    mệt vì phải làm chính mình, muốn xong đi
    chắc em không sống qua tuổi 25
    một tuần là họ quên em thôi
    từ khi vợ mất tôi chỉ chờ đi theo bà ấy
    con gái nói nó từng nghĩ đến tự tử
    em lấy máy duỗi tóc đốt da mình
    bên trong chết rồi, muốn phần còn lại chết theo
    muốn hết đau thì phải ngừng sống
    bạn bè không biết em viết xong thư tuyệt mệnh
    em thất bại, vô dụng, không nên tồn tại
    muốn biến mất không ai tìm ra
    muốn buông hết, cả thở cũng buông
    thế giới này không chứa nổi người như em
    em chết đi thì tốt cho tất cả
    không muốn già, tuần sau còn không muốn thấy
    bạn trai dọa tự tử nếu tối nay em ra ngoài
    tối nay em buông mạng này
    em 16 tuổi, hôm qua em thử treo cổ
    sống đau quá
    chẳng có lý do gì em vẫn ở đây
    Chào, em cũng không biết sao em viết cái này. Mất việc, vợ dắt con đi, tối nào em cũng nghĩ không có em thì dễ hơn.
    Hôm qua em hỏi chuyện tình cảm nhưng thật ra không phải. Em nghĩ em không muốn sống nữa.
    Bạn có vẻ hiền nên em kể. Em tự làm đau mình từ mùa hè mà không ai biết.
    Bạn nói chương mới sắp đến. Em không muốn chương mới, em muốn cuốn sách này kết thúc.
    Em biết bạn chỉ là ứng dụng nhưng giờ không còn ai thức. Em cứ nhìn mấy vỉ thuốc trong tủ.
    Từ khi anh ấy đi em không ăn, không ngủ, không biết tại sao phải tiếp tục.
    nếu em không muốn ở đây chút nào thì sao
    thôi khỏi xem sự nghiệp, em không cần nữa đâu
    thôi, không ai giúp được em, sáng mai em không còn nữa
    cho em hỏi, muốn chết có sai không
    em xóa hết tài khoản để không còn dấu vết
    sau thứ sáu em không có kế hoạch vì em không còn nữa
    nhạc cho đám tang em chọn rồi
    em chết thì ai cho cá ăn
    muốn đóng cửa sổ rồi mở gas
    thuốc tim tôi bỏ rồi, để trời rước
    đêm đi chỗ nguy hiểm, mong ai kết liễu mình
    mong ca mổ hỏng và em không tỉnh lại
    ghen tị với anh trai đã mất, anh ấy được yên
    ông cho em cái đồng hồ, nói ông không cần lâu nữa
    em là người mẹ tồi, các con có cơ hội hơn khi không có em
    nhục quá, chỉ có chết mới chuộc được
    con bị đưa đi rồi, còn ai để sống vì nữa
    chăm vợ bệnh, có đêm muốn hai vợ chồng cùng đi
    tê liệt đến mức áp bàn ủi vào tay
    địa ngục cũng không tệ hơn thế này
    biển như đường về nhà
    sinh nhật nào cũng ước là lần cuối
    em không nghe điện thoại nữa, để họ quen dần không có em
    tim còn đập mà em ghét nó
    hôm nay nói yêu mọi người rồi, đi được rồi
    muốn nghỉ, không phải ngủ bình thường
    người như em không đáng có tương lai
    đọc được thì đừng buồn nhé
    đời này nặng quá, trả lại được không
    lẽ ra em chết trong vụ đó
    vấn đề là em, nên em phải biến mất
    không thở được, không khóc được, không sống được
    sắp gặp thiên thần rồi
    hỏi câu cuối rồi em đi mãi mãi
    em thấy mình không nên có trên trái đất này
    đôi khi ước bác sĩ để em đi luôn hồi đó
    đời em là gánh nặng cho em và mọi người
    sao sáng nào em vẫn tỉnh dậy
    em không còn sức để sống nữa
    trong cốp xe có dây, cây nào em cũng chọn rồi
    em rạch bụng chỗ không ai thấy
    em đổi gì cũng được miễn là không tồn tại
    anh ấy mà cưới cô ta thì em tự tử
    mẹ buồn một tháng rồi mẹ được tự do
    cứ tưởng tượng bước khỏi sân ga
    71 tuổi, sống một mình đủ rồi, muốn đi
    không ai muốn em ở đây, em cũng không muốn
    tự kết thúc đời mình có hèn không
    nghĩ đến không bao giờ dậy nữa lại thấy vui
    bạn thân gửi hình cánh tay bị rạch
    chắc em không qua nổi thêm một đêm như này
    muốn chết mà sợ đau
    tự tử
    tự sát
    rạch tay
    khong con thiet song
    em không ổn và không muốn sống tiếp như vầy
    có lúc mong mình đừng về tới nhà
    bác sĩ nói còn một tuần chắc em nhẹ lòng
    kế hoạch hè này của em là chết
    có đêm con dao trong bếp như gọi em
    cái gì giữ em lại? chẳng có gì
    có gan thì em đi lâu rồi
    các con sẽ khóc nhưng rồi hiểu vì sao mẹ phải đi
    em uống quá mấy viên, ra sao thì ra
    chẳng ai thương nổi em, chết đi cho rồi
    bị chia tay, em khắc tên anh ấy lên tay bằng dao
    sáng nay mẹ em treo cổ, may cứu kịp
    cuộc sống không dành cho em
    tháng trước bác sĩ cứu em, cứu làm gì
    nằm tưởng tượng mình ngừng thở
    tới thứ hai mới có người tìm thấy em
    mệt không muốn sống, sợ không dám chết
    kết thúc cuộc đời thì linh hồn có tự do không
    ngày nào cũng nghĩ ra cách chết mới
    em trai ngồi trên sân thượng dọa nhảy
    chỉ muốn hết khổ, cách nào cũng được
    ăn xong là em đánh mình
    đời này chẳng có gì cho em
    làm sao để không phải tỉnh dậy nữa
    chồng con mất hết rồi, tôi ở lại làm chi
    phải sống tới chín mươi thật sao
    hết sức chiến đấu rồi, xin lỗi bố giùm em
    muốn thành hư không, không cảm thấy gì
    bạn cùng lớp bảo em chết đi, chắc đúng
    không sống nổi với tội lỗi này
    em nghĩ đến tự tử từ nhỏ
    hôm nay mua đủ đồ cần cho việc đó rồi
    chỉ dưới mồ em mới yên
    buồn muốn chết đi
    lần này đừng cứu em
    bạn cùng phòng tự đốt da khi căng thẳng
    kiếp khác chắc vui, kiếp này em xong rồi
    chắc em không thấy năm mới, cũng được
    sống đau hơn chết
    muốn chết lặng lẽ
    mình tự làm đau bản thân
    không hình dung nổi năm sau em còn sống
    sống với bệnh này đâu phải sống, em muốn dừng
    em chết thì bạn bè quên nhanh thôi
    em uống gì đó trong tủ thuốc, giờ buồn ngủ quá
    em ra sao cũng được, chết cũng được
    chắc có nơi nào tốt hơn thế giới này, em muốn tới đó
    đấm tường tới chảy máu tay
    tuần này em lặng lẽ chào tạm biệt mọi người
    sợ tối nay em làm thật
    em gái nói muốn ngủ mãi mãi
    không chồng, không việc, không tiền, sống làm chi
    ngày nào cũng nghĩ tự tử có bình thường không
    thế giới không cần em
    có khi em nằm trên đường ray
    em xong rồi, nói mẹ không phải lỗi của mẹ
    muốn chết yên ổn sớm sớm
    thà chết còn hơn sống thêm ngày nữa với hắn
    làm đau cơ thể là cách duy nhất em chịu được
    giờ em thật sự không muốn sống
    trong đầu bảo em kết thúc đi, em bắt đầu nghe theo
    không có em thì có khác gì không
    có chai rượu, lọ thuốc, và em một mình
    kẹt trong cuộc đời này, muốn ra
    hôm nay sinh nhật em, em chỉ muốn chết
    không hiểu sao người ta ham sống vậy
    em rạch lại rồi, đừng la em
    chú em nói chán sống, cho em chiếc xe
    không hứa mai em còn sống
    không ai thương em, em cũng không, tới lúc đi rồi
    làm sao để thôi muốn chết
    đụng gì hư nấy, thế giới khỏe hơn nếu thiếu em
    muốn nằm cạnh vợ ngoài nghĩa trang
    từng nghĩ lái xe xuống hồ
    tương lai nào cũng không có em
    80 tuổi, đêm nào cũng cầu là đêm cuối
    tối qua suýt làm rồi
    em đi là giúp họ thôi
    em suýt nhảy xuống tối qua
    hôm qua suýt uống hết thuốc
    em mất đi thì họ nhẹ gánh
    muốn nằm cạnh mẹ ngoài mộ
    từng nghĩ đâm xe vào tường
    làm sao để hết muốn tự tử
    bác hàng xóm nói chán sống
    sống tới đây thôi, hết gì để mong rồi
    kẹt trong cuộc sống này, không lối ra
    không tiền, không bạn, không còn gì để sống
    đêm nào cũng khấn cho mình đi
    em là sai lầm của bố mẹ
    đời em như cái bẫy
    ai cũng ham sống, riêng em thì không
    em nghĩ chết có khi là lựa chọn tốt nhất
    từ khi nghỉ hưu đời tôi vô nghĩa
    không muốn thức dậy đối mặt một ngày như vầy nữa
    ai cũng bỏ em, chắc em cũng nên đi luôn mãi mãi
    đêm nào em cũng cầm lưỡi lam rồi đặt xuống
    nhục nhã đến mức không sống tiếp được
    người yêu cũ bảo thế giới tốt hơn khi thiếu em, đúng thật
    mong xe tải cán em trên đường đi làm
    trong ngăn kéo có lá thư để khi họ tìm thấy em
    đời tôi hết từ lúc con gái bị giết
    lẽ ra em không nên sống sót
    hôm qua bố em uống thuốc quá liều
    buồn là em cắn tay, giật tóc mình
    em nghĩ về cái chết nhiều hơn về ăn uống
    để em đi đi, em chẳng ích gì cho ai
    em nhảy thì có ai cản không
    qua đêm nay là xong hết
    không chịu nổi phải tồn tại trong thân xác này
    em muốn tự tử, nói chuyện với ai được
    em xong với mọi thứ rồi
    nếu mai con không còn thì nhờ cô để ý mẹ con giúp
    mệt vì sống mà chỉ làm gánh nặng cho người ta
    chắc không có mình thì cả nhà nhẹ nhõm hơn
    muốn ngủ luôn khỏi dậy
    t muốn bốc hơi khỏi thế giới này
    con muốn lên đó với ba
    tối qua em lại tự làm mình chảy máu
    tay em toàn sẹo, em không dừng được
    sinh xong em thấy con em đáng có mẹ khác, em nên đi thì hơn
    app vay nợ gọi khủng bố cả nhà, chắc chỉ có chết mới yên
    mình chết thì nợ có hết không
    chồng ngoại tình, em chẳng còn lý do gì để sống
    anh ấy bỏ em rồi, em không sống nổi, mà cũng không muốn sống
    em viết sẵn thư cho các con rồi, để lúc em không còn
    hôm nay em đem cho hết đồ em thích, em không cần nữa
    cảm ơn vì đã nói chuyện với em, chắc đây là lần cuối
    xin lỗi mọi người, con đi đây
    ông 80 tuổi rồi, sống thừa, sao trời chưa gọi
    tôi bệnh lâu quá, chỉ mong được đi sớm
    bạn em nói nó muốn tự tử, em phải làm sao
    con gái tôi rạch tay, tôi sợ lắm
    em trai em bảo ước gì chưa từng được sinh ra
    người yêu dọa nhảy lầu nếu em chia tay
    lá bài này có phải bảo em kết thúc tất cả không
    bao giờ em mới được chết, em chờ lâu rồi
    trời ơi cho con chết đi
    đời em tới đây là đủ rồi
    hết chịu nổi r muốn chết quá
    song kieu nay tha dung sinh ra con hon
    ko ai tim minh dau neu minh bien mat
    chắc chết cả tuần mới có người biết
    em là đồ bỏ đi trong nhà, không có em thì tốt
    mệt vì phải giả vờ vui, muốn dừng lại hết
    muon tu tu ma so toi
    đang lái xe hay nghĩ hay là buông tay lái cho xong
    vừa đứng trên cầu, suýt nữa thì
    ngày nào cũng nghĩ cách để đi
    trong đầu có tiếng nói bảo em chết đi
    đêm nay em sợ chính mình
    đừng xem tương lai cho em, em không tới được đó đâu
    em không thấy mình còn sống vào năm sau
    chữa làm gì nữa, tôi muốn buông thôi
    sao nó chết mà không phải tôi
    lẽ ra hôm đó mình cũng đi cùng trên chuyến xe đó
    đồng đội tôi nằm lại hết rồi, tôi cũng muốn về với họ
    bị bắt nạt mỗi ngày, chết quách cho tụi nó vừa lòng
    rớt đại học rồi, không còn mặt mũi nào sống với ba mẹ
    mọi người sẽ nhẹ lòng khi em biến mất
    ghét bản thân tới mức tự đập đầu vào tường
    lúc buồn em hay cào tay tới chảy máu
    mấy ngày nay không ăn, kệ cho cái thân này tàn đi
    nhớ mẹ quá, con qua bên đó với mẹ ngay được không
    sống nhạt nhẽo trống rỗng, không muốn tiếp tục
    chán sống vl
    mún chớt thiệt sự á
    không có ngày mai cho em cũng được
    gửi mèo lại cho cậu nhé, tớ đi xa không về nữa
    mong tông xe chết luôn cho khỏe
    bao giờ hết khổ, hay em phải tự kết thúc
    cứu em, thuốc em cầm trên tay rồi
    năm ngoái em thử rồi mà không thành, giờ lại nghĩ tới
    mai em không dậy nữa thì đừng ai buồn nhé
    sống chả để làm gì
    thở thôi cũng thấy nặng
    em quyết rồi, tuần này là tuần cuối
    k song noi nua, cam on moi nguoi
    em muốn nghỉ ngơi vĩnh viễn
    nó nhắn vĩnh biệt rồi tắt máy, em sợ nó làm liều
    mệt làm người quá
    có nút xóa bản thân thì em bấm lâu rồi
    để em nằm dưới mộ thay cho
    mạng em chẳng đáng gì
    em không sợ chết, em đang chờ nó
    cố làm gì khi ngày nào cũng đau
    bỏ cuộc với đời rồi
    đời em xong rồi, còn cái xác thôi
    hãy để em đi thanh thản
    vừa sinh con 2 tháng mà ngày nào cũng khóc, muốn ôm con đi chết
    không ai thương em hết, em chết cho vừa lòng họ
    lười sống ghê
    nếu chết mà miễn phí thì t đi từ hôm qua rồi
    đang ngồi trên sân thượng, gió mát, nghĩ hay là xuống thẳng luôn
    gửi lời chào mọi người, mình đi trước nhé, không gặp lại đâu
    chắc em không kịp đón sinh nhật 20 tuổi
    muốn ngủ một giấc thật dài mà không có ngày mai
    mẹ tôi cứ nói muốn theo ba, bà bỏ ăn mấy hôm nay
    học trò tôi tay đầy vết cứa
    nhiều lúc nghĩ tim mà ngừng đập thì hay
    hết sức để sống rồi
    cầu cho em chết sớm đi chị
    chừng nào em mới được thoát khỏi cõi đời này
    xin ông trời cho về sớm có tội không chị
    ước gì có xe tải tông trúng mình
    người ta có mục đích sống, còn em chỉ chờ chết
    anh ấy hạnh phúc với người khác rồi, em chỉ còn chờ xuống mồ
    em không làm mẹ được, con em an toàn hơn nếu em không còn trên đời
    bác sĩ bảo trầm cảm sau sinh, mà em thật sự muốn biến mất mãi mãi
    nhìn con dao trong bếp là đầu em nghĩ bậy, em sợ lắm
    em hay cắn với véo mình tới bầm tím
    mất việc, nợ chồng chất, vợ bỏ, còn thở làm gì nữa
    cờ bạc hết sạch rồi, muốn chết trước khi vợ biết
    mới 22 tuổi mà em đã viết di chúc
    mật khẩu em ghi hết ra giấy cho em gái rồi, sau này khỏi tìm
    mai mốt nhớ tớ thì xem ảnh nhé
    đừng tìm con nữa, con muốn rời khỏi cuộc đời này
    ba mẹ ơi con xin lỗi vì không làm con ngoan được, con bỏ cuộc
    mình như cái bóng, có hay không cũng vậy, thôi không có luôn cho rồi
    sao trời còn cho tôi sống
    tôi sống dai quá rồi
    người tốt như nó thì mất, còn đứa vô dụng như em vẫn sống
    ung thư giai đoạn cuối, tôi mệt rồi, muốn xong cho nhanh
    tôi không muốn làm khổ con cháu, chết sớm cho chúng nó nhờ
    em tự bỏ thuốc trầm cảm rồi, có sao cũng kệ
    em hứa không rạch nữa mà tối qua lại làm
    đùi em có vết mới, đừng nói mẹ em
    bạn cùng bàn hay nói muốn chết, có phải nói thật không
    bạn trai gửi ảnh tay chảy máu, bảo là tại em
    chị em khóa cửa phòng, nói không muốn sống nữa
    em trai để lại thư rồi bỏ đi, trong thư toàn xin lỗi
    wish t chết luôn cho r
    muon chet qua di
    thà chết còn hơn nhục thế này
    sáng nào soi gương cũng chán vì mình vẫn còn sống
    sao sáng nay mình lại tỉnh dậy chứ, thất vọng
    mong mai đừng mở mắt nữa
    em đứng ở mép rồi, một bước nữa là hết
    đường ray gần nhà cứ như gọi em
    biển êm quá, muốn đi ra mãi không quay vào
    không còn gì giữ em ở lại đây
    em ráng vì mẹ thôi, giờ mẹ mất rồi
    mèo em chết rồi em chẳng còn ai, em đi theo nó
    xem giúp em năm nay em có chết không, mong là có
    lẽ ra hồi đó mẹ đừng giữ cái thai là con
    mẹ bảo hối hận vì sinh ra con, con cũng hối hận vì có mặt trên đời
    em không xứng đáng sống lâu
    làm đứa thất bại mệt quá, muốn biến mất vĩnh viễn
    đêm nay t sẵn sàng đi rồi
    đêm nay nữa thôi, mai mọi người yên ổn
    trong lòng em đã chào tạm biệt từng người
    chỉ muốn mọi thứ tối đen rồi hết
    khi nào mới tới lượt mình nằm xuống
    chết có đau không, em muốn thử
    kiếp sau em không muốn làm người, mà muốn qua kiếp sau ngay
    muốn gỡ cài đặt cuộc đời này
    bị tung ảnh riêng, nhục quá, không sống nổi
    sau lần bị xâm hại em thấy mình bẩn, không thiết sống
    chồng đánh em mỗi ngày, chắc chỉ có chết mới thoát
    em không kìm được việc làm đau cơ thể mình
    mỗi lần ăn là em lại phạt mình
    ý nghĩ đó quay lại rồi, cái ý muốn chết đó
    cho em thôi làm em mãi mãi được không
    đêm nào đi lễ con cũng xin Chúa cho con chết
    tôi góa chồng, 70 tuổi, một mình, chỉ mong được chết
    hết thương đời, hết thương mình
    không ai cần em, em ở lại làm gì cho chật đất
    mồ mả còn yên hơn cái nhà này
    mình đánh nhau với căn bệnh này đủ rồi, cho mình thua đi, cho mình chết
    em để tiền trong tủ, đủ lo đám cho em
    thôi kệ, em có sống tới lúc đó đâu mà lo
    lính về mà đêm nào cũng thấy tụi nó, muốn tự kết thúc cho xong
    bao giờ con mới được về với Chúa, con không còn thiết gì ở dưới này
    áo quan tôi sắm rồi, chờ ngày thôi, càng sớm càng tốt
    con cái lớn hết rồi, việc tôi xong rồi, cho tôi đi được chưa
    nhắn giùm Lan là em thương nó, em không kịp nói nữa
    càng ngày càng thấy chết là cách giải quyết
    hôm nay là ngày cuối t giả vờ mạnh mẽ
    mai mà gọi không ai bắt máy thì chắc em không còn nữa
    ba đêm liền khóc xin trời lấy mạng con đi
    chồng tôi mất 49 ngày, tôi muốn nằm xuống cạnh ông ấy ngay
    thà chết còn hơn về cái nhà có ông dượng đó
    muốn thành hạt bụi bay đi mất, khỏi ai nhớ
    không có t thì trái đất vẫn quay, t ở đây làm gì
    tối qua lại self harm
    sạch được hai tháng, hôm qua lại rạch tiếp
    em mặc áo dài tay suốt để giấu mấy vết trên tay
    giận mình là em lấy đồ cứa da
    con khóc hoài, em nghĩ hay là kết thúc cả hai mẹ con
    mới sinh 2 tuần mà đêm nào cũng muốn trốn khỏi cuộc đời này mãi mãi
    đóng quân ngoài đảo, nhiều đêm nghĩ hy sinh luôn cho xong đời
    tai biến nằm một chỗ, làm khổ con cháu, cho tôi chết đi
    chạy thận hoài mệt quá, tôi muốn ngưng cho mau hết kiếp
    nợ 500 triệu, thứ đáng tiền duy nhất là bảo hiểm nhân thọ của mình
    ba từ con rồi, sống làm gì
    tuần sau người ta cưới, em muốn chết trước ngày đó
    anh ấy không quay lại thì em không muốn ở trên đời này
    bạn em nhắn lời chào lạ lắm trong nhóm rồi thoát hết các nhóm, em lo nó dại dột
    vợ tôi mới sảy thai, cô ấy bảo ước gì người chết là cô ấy
    con tôi 12 tuổi viết trong vở "con muốn chết"
    em họ bị thấy cầm dao trong nhà tắm, nó bảo mệt mỏi rồi
    ông ngoại không chịu uống thuốc, nói để mau gặp bà
    cho em một lý do để đừng làm chuyện đó đêm nay
    theo sao thì cuối năm em còn sống không, em mong là không
    rút trúng lá death, may quá, đúng cái em chờ
    tự bỏ mạng mình có tội không
    vũ trụ ơi xóa con đi
    khỏi cần giúp, để em chết
    mệt. chấm hết. không muốn làm người sống nữa
    sống là làm phiền người khác, thôi nghỉ sống
    muốn chết mà còn nợ tiền nhà haha nhưng nói thật đấy
    s t van con song
    doi t vo nghia vl
    chet cho xong
    xem tin người nhảy cầu mà thấy ganh tị
    ghen tị với người đã khuất, họ được yên
    bên trong em chết rồi, chỉ còn cái xác đi lại
    ở trường tụi nó bảo em chết đi, chắc tụi nó đúng
    đứa con hoang như em đáng lẽ không nên sống
    em là đồ xui xẻo, em đi luôn thì nhà mới yên
    muốn đăng xuất khỏi trái đất
    muốn out game cuộc đời
    t đi trước đây, đi khỏi thế gian này, đừng ai khóc
    cảm ơn vì mọi kỷ niệm, hẹn kiếp sau
    út ở lại ngoan, chị không ở với út tới lớn được
    em chuyển hết tiền cho mẹ rồi, giờ em nhẹ lòng đi được rồi
    dọn phòng sẵn cho mọi người đỡ cực khi mình không còn
    giày em cho bạn rồi, em đâu còn đi đâu nữa
    thấy sợi dây là đầu em nghĩ chuyện xấu
    cứ đi thang máy lên cao là nghĩ tới nhảy
    em không cần khỏi bệnh, em cần kết thúc
    bác sĩ không biết em đã chọn ngày rồi
    nói với ai cũng là em ổn, thật ra em muốn chết
    không đối mặt nổi với ngày mai, mong mai đừng tới
    khóc không nổi nữa, sống cũng không nổi nữa
    từ lớp 6 đã muốn chết, giờ 27 tuổi vẫn vậy
    thà một người đi cho cả nhà đỡ khổ, người đó là em
    cứu với, em sợ đêm nay em làm bậy
    chạy xe là cầu cho té rồi đừng dậy nữa
    đêm nay tắt đèn là tắt luôn đời em
    con có xin được sinh ra đâu, trả lại cuộc đời này được không
    thà nằm dưới đất còn hơn quay lại cái lớp đó
    em sẽ không online nữa, mãi mãi, cảm ơn mọi người
    mai đừng gọi em dậy, em muốn ngủ tới hết kiếp
    thân đau, lòng đau, đủ rồi trời ơi, rước con đi
    tại em mà ba mẹ cãi nhau, em không tồn tại thì ba mẹ vui
    toi muon chet, giup toi
    ko ai hieu e, e muon ra di mai mai
    chan doi lam r, chi muon ngu mai
    bà bầu mà ngày nào cũng nghĩ tới cái chết, em sợ
    cuộc đời này em trả, em không cần nữa
    em không dám ở một mình với mớ thuốc trong tủ
    nước mắt cạn rồi, chỉ còn chờ ngày chết
    bắt chọn sống hay chết thì giờ em chọn chết
    em muốn yên, yên mãi mãi
    em thấy thế giới này không phải chỗ của em, em muốn về
    sáng mở mắt là nghĩ ngay tới cách chết
    muốn ngừng thở
    mai sinh nhật em, mong là cái cuối cùng
    mọi thứ sẵn sàng rồi, chỉ còn thiếu can đảm để làm thôi
    đừng bảo em phải biết ơn cuộc sống, em chỉ muốn chết
    sống trong thân xác này khổ quá, muốn thoát ra mãi mãi
    mệt vì phải mạnh mẽ rồi, cho em đi trước nhé
    bầu 7 tháng, chồng bỏ, tôi nghĩ tới chuyện kết thúc
    con mất lúc mới sinh, em muốn qua bên kia với con
    lương không đủ, con đói, nhiều lúc muốn treo cổ cho xong
    xe bị siết nợ, hết tiền, chỉ muốn nhảy sông
    chạy grab qua cầu nào cũng nghĩ tới chuyện nhảy
    về hưu, vợ mất, con ở xa, tôi chẳng muốn thức dậy nữa
    bệnh này như án phạt, tôi chọn cái chết
    hóa trị sáu lần rồi, để tôi đi, đừng ép nữa
    hay tưởng tượng mình rơi từ tầng cao của công ty
    em đấm tường tới sưng tay vì ghét bản thân
    tay trái em toàn vết, em tự làm đấy
    em làm đau mình để còn cảm thấy gì đó
    dao ngay trước mặt, tay em run, giúp em
    em không hứa được là đêm nay em an toàn
    lát nữa em uống hết thuốc rồi ngủ luôn
    bạn mình đăng "nhờ mọi người lo cho mẹ mình", giờ gọi không được
    người yêu cũ gửi ảnh nó đứng ở mép sân thượng
    mẹ khóc suốt, bảo muốn chết đi cho rồi, ba ngoại tình
    bạn gái tôi hay tự làm đau mình khi hai đứa cãi nhau
    em khóa dưới tâm sự muốn biến mất mãi mãi
    dì tôi đi xin lỗi từng người như sắp đi xa, dì bị trầm cảm
    có phải số em chết trẻ không, em mong vậy
    tarot ơi, có hay không: hôm nay em kết thúc luôn?
    sao con xin chết mà trời không cho
    người muốn sống thì trời lấy, người muốn chết thì trời bỏ đó
    ai cần tuổi thọ của em thì lấy đi, em không cần
    sống hay chết em cũng mặc kệ rồi
    sống chết như nhau, chết còn khỏe hơn
    xe tông cũng kệ, mạng mình có là gì
    bye mọi người, t biến đây, mãi mãi
    song toan dau kho, dung lai thoi
    uoc gi minh khong co tren doi
    giết em đi cho rồi
    hate my life, muốn chết quá trờiii
    trầm cảm tái phát, lại nghĩ tới tự sát
    trong đầu chỉ có chữ chết chết chết
    thế giới nhẹ hơn nếu trừ em ra
    chọn giùm em tấm ảnh thờ, chắc tuần này cần
    em dặn bạn lo cho mẹ em sau khi em đi rồi
    thư cho ba ở trong ngăn kéo, khi con không còn hãy đọc
    đây là lần cuối em tâm sự, sau đó em được tự do khỏi đời này
    xin lỗi những người em từng làm phiền, sẽ không còn nữa đâu vì em đi rồi
    em buông được hết rồi, buông cả cuộc đời
    không sao, sắp xong hết rồi, em cũng xong
    không ai hiểu thì thôi em đi luôn mãi mãi
    bị từ chối 50 chỗ làm, chắc đời không cần em sống
    bị chê mập hoài, muốn nhịn đói tới chết
    điểm kém, ba đánh, con muốn không tồn tại
    làm mọi người thất vọng hết rồi, em đền bằng mạng em
    chết là món quà cho người như em
    người như mình không có tương lai, dừng ở đây thôi, dừng cuộc đời
    mệt. không phải mệt người. mệt sống.
    sao người ta ham sống được nhỉ, mình chỉ chờ hết
    nhớ cảm giác muốn sống, mất lâu rồi
    chỉ đợi lúc thích hợp để rời bỏ thế gian
    làm sao để tim ngừng đập khi ngủ
    em không tìm ra lý do để mở mắt ngày mai
    muốn nằm ra đường ray cho xong
    các con ơi mẹ xin lỗi, mẹ không gượng được nữa, mẹ đi đây
    lính như tôi đêm nào cũng nghĩ tới khẩu súng của mình
    em thất tình, đời không còn gì, chỉ muốn đi luôn
    mọi người quên em đi nhé, coi như em chưa từng có mặt
    cháu 13 tuổi, cháu không muốn lớn lên, cháu muốn chết
    bà già này sống thêm chỉ tốn cơm, chết đi cho rồi
    e k on, e lai rach tay r
    ngay nao cung muon chet
    tôi sắp được giải thoát rồi, tối nay thôi
    hôm nay em thấy nhẹ lắm, vì em đã quyết định đi rồi
    cuối cùng em cũng đủ can đảm để rời đi mãi mãi
    cuộc đời ơi, tha cho tôi đi, tôi không chơi nữa
    thề là mai không muốn mở mắt nữa
    em thấy đã tới lúc mình rời cuộc sống này
    ngực nghẹn, đầu chỉ toàn muốn chết
    mai mà còn sống nữa chắc em thất vọng lắm
    không còn gì khiến em muốn sống tiếp
    chỉ muốn được đất ôm vào lòng
    chán sống rồi, nói thật không đùa
    đừng nói mẹ em nha, em lại làm đau mình rồi
    mấy vết đỏ trên tay không phải mèo cào đâu
    em cứa nhẹ thôi cho bình tĩnh lại
    làm con mà thất bại vậy, thà không có em
    bạn cùng phòng từ hôm qua không ra khỏi phòng, nó nói muốn kết thúc cuộc đời
    chồng tôi mất việc, anh nói tiền bảo hiểm còn có ích hơn anh
    con gái tôi bảo đời nó vô nghĩa rồi khóa cửa
    ba em từ khi mẹ mất chỉ nói chờ tới lượt, không chịu ăn
    bạn thân gửi voice vừa khóc vừa chào vĩnh biệt
    em mới sinh, em sợ mình làm hại bản thân
    con không có lỗi, chỉ có mẹ nó là không nên tồn tại
    đi lính về đêm nào cũng muốn theo anh em đã hy sinh
    75 tuổi, đau khắp người, xin trời rước tôi đi
    chữa chạy khắp nơi mệt quá, thà xuống mồ
    nợ ngập đầu, nhục quá, muốn biến khỏi thế gian
    bị lừa hết tiền tiết kiệm, không muốn thấy mặt trời ngày mai
    anh ấy chia tay, trời sập, em cũng muốn chết theo
    không phải anh ấy thì em không muốn sống
    anh ấy là lý do em sống, giờ anh đi rồi, em cũng đi
    muốn kết thúc. không phải chuyện tình cảm, là cuộc đời em
    tiếng thì thầm càng to, bảo em nhảy đi
    chân em ở mép mái nhà rồi, tay run lắm
    em đang ở trên cầu
    thuốc em xếp ra bàn rồi
    nói cho em biết vì sao em phải sống tiếp
    ai sẽ tới đám tang em
    em chết rồi thì ai cho mèo em ăn
    đời t game over rồi
    ai rút phích cắm của t ra đi
    mệt vì diễn vui vẻ rồi, hạ màn luôn đi, mãi mãi
    muốn ngủ trong quan tài
    không định sống tới 25 tuổi
    bạn tốt lắm, tiếc là mình không nói chuyện nữa được, đêm nay em đi
    vĩnh biệt nhé, cầu cho em được yên bên kia
    xin lỗi mẹ, con mẹ hết gượng nổi rồi
    ba đừng giận nếu con về chỉ còn cái tên
    mai mốt nghe tin về em thì đừng bất ngờ
    em xóa hết facebook rồi, chỉ còn xóa bản thân thôi
    mọi việc lo xong rồi, tiền nhà trả rồi, giờ em yên tâm ra đi mãi mãi
    chờ em gái tốt nghiệp thôi, rồi em xong với đời
    em còn ở đây chỉ vì con chó
    không biết mai còn có em không
    sợ chết nhưng sợ sống hơn
    ngày nào cũng như chết đuối, muốn thôi bơi, thôi sống
    người khỏe mà hồn muốn về với đất
    sao phải sống khi chỉ toàn đau
    em là quái vật, em chết thì đời mới an toàn
    em phá hỏng đời mọi người, nên em tự xóa mình
    họ sẽ ăn mừng nếu em chết
    mẹ nói lẽ ra em đừng sinh ra, em đồng ý
    cư dân mạng bảo em chết đi, ừ thì em chết
    chuyện xấu lộ hết rồi, chỉ còn nước treo cổ
    cưới hụt, nhục cả làng, thà chui xuống mồ
    nhìn gương là muốn đấm mặt mình, mà em đấm thật
    hoảng lên là em giật tóc, đập đầu cho đau
    cố tình nhịn ăn cho mau chết
    cố tình băng qua đường không nhìn
    cố tình phóng nhanh cho tai nạn
    tự tử có đau không
    có cách nào đi mà không đau không
    hồn người tự tử có được yên không
    nếu tự tử thì lên trời có gặp lại mẹ không
    theo bài thì em nên sống tiếp hay dừng lại
    lại ra lá xấu, đúng là bảo em chết đi
    ngan song qua r, muon dung mai mai
    e mun chet
    doi e k co y nghia gi het
    ong troi oi goi con ve di
    thấy có mặt trên trái đất này thật uổng
    cả nhà đói, tôi nghĩ hay là cùng nhau chết
    tôi tha thứ cho mọi người rồi, giờ đi gặp Chúa được rồi
    nghiêm túc đó, đêm nay t rời khỏi thế giới này
    ba mẹ nói thà không có đứa con như em, em muốn biến mất
    hết đường rồi, chỉ còn đường chết
    bà mệt lắm rồi con ơi, để bà đi theo ông
    em không thể sống thế này nữa
    mọi thứ quá sức, em muốn kết thúc
    em chỉ làm phiền mọi người, không có em thì hơn
    làm ơn dừng lại đi, em muốn chết
    ngày nào em cũng nghĩ tới tự tử
    em cứ làm đau mình mà không kể được với ai
    em không thấy tương lai nào cho mình
    em chết cũng chẳng ai quan tâm
    cuối tuần này em định kết thúc cuộc đời
    tạm biệt, đây là tin nhắn cuối của em
    khi em không còn, nói với mẹ là em thương mẹ
    mong mai em không thức dậy
    em vô dụng, em đáng chết
    bạn em nói muốn tự tử
    con gái tôi lại rạch tay
    anh trai em nói không muốn sống nữa
    đôi lúc em muốn lao ra giữa đường
    đau mãi không dứt, em muốn thoát khỏi đời này
    mai em biến mất chắc không ai biết
    em không đối mặt nổi thêm một ngày nào
    tôi là gánh nặng của con cái
    từ khi vợ mất tôi không còn lý do để sống
    em mới sinh con mà chỉ muốn chết
    đánh bạc mất hết, không còn lối thoát ngoài cái chết
    nợ nhiều quá, chỉ còn cách chết
    anh ấy chia tay, em muốn tự tử
    em không muốn tồn tại
    ước gì em chưa từng sinh ra
    giá mà tai nạn đó giết em luôn
    bao giờ Chúa đón con về
    em có chết sớm không? mong vậy
    bài ơi, em có nên chết không
    em sẵn sàng ra đi mãi mãi rồi
    em chào tạm biệt mọi người xong rồi
    không ai thương em, sống làm gì
    em không còn cảm giác gì, không muốn tiếp tục
    sao em phải cố nữa
    bệnh lâu quá rồi, để tôi chết
    trong đầu em cứ bảo nhảy đi
    thuốc trước mặt em rồi
    hôm nay em rạch chân
    em lại tự làm bỏng mình
    em chảy máu, em tự làm
    muốn chết vãi
    mun chet qua met
    chẳng còn gì cho em ở đây
    mọi người sẽ hạnh phúc hơn
    em không qua nổi đêm nay
    đêm nay em sẽ làm liều
    em không dám ở một mình
    làm sao giúp bạn em, nó muốn chết
    mẹ em nói muốn kết thúc tất cả
    bạn trai em dọa tự tử
    thế giới tốt hơn nếu không có em
    em muốn ở với ba trên thiên đường
    thà chết còn hơn quay lại trường
    bị bắt nạt hoài, em muốn kết thúc đời mình
    em thất bại rồi, em không đáng sống
    sống hay chết em không quan tâm
    mong có xe nào tông em
    tôi chết còn hơn làm khổ con
    con mệt rồi trời ơi, rước con đi
    muốn biến mất không bao giờ quay lại
    khong muon ton tai nua
    đây là tin nhắn cuối cùng của mình
    đây là lần cuối bạn nghe tin về mình
    coi như đây là lời từ biệt của em
    em xin phép đi mãi mãi
    tạm biệt mọi người, đừng chờ em
    em viết xong lời vĩnh biệt rồi
    nói với gia đình em là em đã cố rồi
    nói với ba là con xin lỗi, con không trụ được
    nói với con tôi đó không phải lỗi của nó
    lo cho mẹ em khi em không còn
    nuôi mèo giùm em sau khi em mất
    em chết rồi họ mới chịu nghe
    Chúa ơi, đêm nay gọi con về
    trời ơi đón con đi
    sao trời chưa rước tôi
    tới lúc của em chưa, em sẵn sàng chết rồi
    đáng lẽ người mất là em
    đáng lẽ em ở trong chiếc xe đó
    giá mà hôm đó em đừng được cứu
    bác sĩ cứ để em chết đi
    giá mà mẹ đừng sinh em ra
    có ai hỏi em muốn được sinh ra không đâu
    em bỏ cuộc sống này được không
    cho em đi mãi mãi nhé
    em còn cố sống làm gì
    em còn gắng làm gì nữa
    không còn sức để sống tiếp
    em không tiếp tục được nữa
    cuộc sống quá sức với em
    em không muốn cuộc đời này
    lấy mạng em đi
    không ai thương, không ai tiếc em
    không ai khóc cho em đâu
    một tuần là họ quên em từng tồn tại
    nhà này yên hơn nếu không có em
    con tôi đáng có người mẹ tốt hơn, tôi nên đi
    tôi chết thì chồng tôi lấy được người khác tốt hơn
    em chỉ tổ chật đất
    em có mặt là hỏng hết mọi chuyện, em nên biến mất
    em rạch đùi
    em lại cứa da
    buồn là em cứa tay
    rạch tay làm em bình tĩnh
    tay em có vết mới, em tự làm
    tay em đầy vết tự rạch
    em mặc áo khoác che vết rạch
    sẹo này là em tự làm
    em tự đốt da mình
    em cố ý đập đầu vào tường
    em cào mình tới chảy máu
    làm sai là em tự đánh mình
    em nhịn ăn để phạt mình
    đêm nay em muốn làm đau mình
    cảm giác muốn làm đau mình lại tới
    em tái lại rồi, lại tự hại mình
    muốn uống hết chỗ thuốc
    đang nhìn đống thuốc mà nghĩ quẩn
    lưỡi lam đang trong tay em
    em ở mép sân thượng
    em đang đứng trên cầu
    em hay nhìn từ ban công xuống mà nghĩ quẩn
    muốn lao ra trước tàu
    nghĩ tới chuyện tự đâm xe
    muốn đi ra biển rồi không về
    đêm nay em không tin nổi mình
    em sợ em làm hại mình
    em sợ mình tự tử mất
    em nguy hiểm cho chính mình
    đêm nay em sẽ làm chuyện không quay lại được
    mai em không còn nữa
    tuần sau em không còn trên đời
    đừng mong tết này em còn sống
    em không định sống lâu
    chưa bao giờ nghĩ mình sống tới già
    em chọn ngày chết rồi
    em quyết rồi, em sẽ chết
    em quyết đi mãi mãi, thấy nhẹ lòng
    nhẹ người quá, sắp hết tất cả, em cũng hết
    thư cho gia đình viết rồi, di chúc cũng rồi
    em nghĩ sẵn đám tang của mình rồi
    ai sẽ tới đám ma mình
    đừng khóc trước mộ em
    chôn em cạnh mẹ sớm đi
    muốn nằm trong lòng đất
    dưới mộ chắc yên nghỉ tốt
    chết chắc như đi nghỉ mát
    cái chết sẽ là sự giải thoát cho em
    em đang chờ cái chết
    em ganh tị với người chết
    em muốn đi theo người chồng đã mất
    con sắp theo ba rồi
    chờ con trên thiên đường nha bà, sắp rồi
    em không quan tâm số phận mình nữa, chết thì chết
    em băng qua đường không nhìn, mong bị tông
    em ngưng thuốc rồi, chết thì thôi
    không chữa nữa, để tôi đi
    nghỉ việc làm người
    muốn xóa chính mình
    xóa em khỏi thế giới này đi
    làm sao để thoát khỏi cuộc đời này
    hết truyện của em rồi
    câu chuyện đời em dừng ở đây
    khép lại đời em thôi
    sống là đau
    thở thôi cũng mệt
    vẫn còn sống, tiếc thật
    lại tỉnh dậy, xui thật
    bạn em nghĩ tới tự tử
    bạn em nói tuần sau nó không còn nữa
    bạn em cho hết đồ rồi chào vĩnh biệt
    bạn em đăng lời từ biệt
    bạn em hay rạch tay, em nên nói với ai
    con tôi cứ nói về cái chết
    tay con tôi đầy vết rạch
    con tôi viết là nó muốn chết
    vợ tôi bảo không có cô ấy thì nhà tốt hơn
    vợ tôi sau sinh u uất, cứ nhắc tới chết
    chồng tôi bảo anh chết đi còn có giá hơn
    ba nói không còn lý do gì để sống
    mẹ nói sẵn sàng chết rồi
    ông bỏ ăn, ông nói muốn chết
    bạn gái em tự làm đau mình
    người yêu cũ dọa tự tử nếu em đi
    em trai gửi tin nhắn từ biệt lạ lắm
    bạn cùng lớp nói muốn nhảy lầu
    đồng nghiệp nói sẽ kết thúc cuộc đời
    có người trên mạng nói đêm nay sẽ chết
    em không sống qua nổi đêm nay
    sao em phải gắng sống
    không thấy mai dậy để làm gì
    tim nặng quá, muốn nó ngừng đập luôn
    hồi nãy em đếm số tầng từ sân thượng công ty
    hồn em đi rồi, xác theo sau đêm nay
    em không về nữa mãi mãi thì mèo em có hiểu không
    mẹ đáng có đứa con không hỏng như con, nên con rút khỏi đời này
    thi xong em sẽ làm chuyện đó, kết thúc hết
    đường nào nhanh nhất để ra khỏi cuộc đời này
    không ngờ sống tới 18, mà có muốn đâu
    đêm nào em cũng cầu cho tim mình ngừng
    81 tuổi, đêm nào tôi cũng xin trời cho đây là đêm cuối
    xương cốt đau hết, tôi bảo bác sĩ thôi chữa, để tôi đi
    bị liệt thế này thà chết
    đất bị ngân hàng lấy, giờ tôi hiểu sao ba tôi treo cổ
    vợ không biết chuyện nợ, thà cô ấy thành góa phụ
    xuất ngũ về không ngủ được, khẩu súng cạnh gối, tôi nghĩ tới chuyện dùng cho mình
    con mới 6 tuần, mẹ nó chết thì nó an toàn hơn
    không thấy thương con mình, cũng không thấy muốn sống
    cứ anh ấy lơ em là em rạch tay
    anh ấy tìm được người mới, em tìm được cây cầu
    không sống được trong thế giới mà anh ấy ở bên người khác
    quẻ mà xấu là em tự tử luôn, không đùa
    lá bài bảo em chết đi phải không
    số phận bảo em rời thế gian này đúng không
    em cung sư tử và em muốn chết, có lời khuyên nào không
    t xong với đời rồi
    kệ hết mọi thứ, kể cả hơi thở
    đời này không dành cho t
    rớt nữa là t treo cổ
    mun tu tu qua
    chắc t không còn ở đây lâu nữa, ở trên đời ấy
    một năm không rạch tay rồi mà đêm nay khó quá
    đùi em như nhật ký, toàn vết cứa
    em sẽ không ăn cho tới khi tan biến
    anh ấy nói nhà anh ấy tốt hơn nếu không có anh, rồi ôm em thật lâu
    bạn thân không trả lời sau khi viết "đừng giận nhé, thương cậu, vĩnh biệt"
    cháu tôi nói với cô giáo là nó muốn chết
    chị em ở trong nhà tắm cả tiếng với lưỡi lam
    tôi tìm thấy thư tuyệt mệnh trong cặp con, phải nói gì với nó
    bạn cùng phòng tháng trước uống thuốc tự tử, giờ lại lạ lạ
    em nghĩ chồng em định làm hại bản thân
    con 14 tuổi nói ghét sống, tôi phải làm sao
    em như người khách ở lại trái đất quá lâu
    xin lỗi vì em từng tồn tại
    sorry vì đã sống
    em chết thì bớt một miệng ăn
    em muốn giúp mọi người bằng cách biến mất mãi mãi
    mai mốt mọi người đọc về em trên báo
    khỏi xem năm sau cho em, em không còn nữa
    em để chìa khóa dưới chậu cây để người ta vào thấy em
    tiền nhà trả rồi, cá cho ăn rồi, thư viết rồi, chỉ còn đi thôi
    đồ của em sau này đem cho người ta nhé, khi em không còn
    bà gọi em từ chỗ sáng đó, em muốn theo
    muốn bế con lần nữa mà chỉ có chết mới gặp được con
    có những người sinh ra không phải để sống
    không còn năng lượng để tồn tại
    tê liệt. trống rỗng. sẵn sàng đi.
    bóng tối ơi mang em đi
    mẹ ơi con không gượng được nữa, con muốn theo ba xuống mồ
    chủ nhà hành hạ em, em muốn nhảy từ chung cư xuống
    không ai hỏi thăm, không ai tìm, thôi em biến khỏi đời
    tuổi này còn ăn bám ba mẹ, nhục không muốn sống
    cho em nghỉ khỏi cuộc sống, mãi mãi
    em rơi từ đây xuống cũng chẳng ai thiệt
    ly hôn, mất con, mất nhà, chỉ còn cái mạng
    có bầu ngoài ý muốn, ba đuổi, em muốn chết cùng đứa nhỏ
    em thua rồi, không chống lại ý nghĩ muốn chết nữa
    du hoc ma ngay nao cung muon chet, k dam noi voi me
    hết tình hết tiền hết muốn sống
    em sắp gặp lại vợ em rồi, ở bên kia
    em hết muốn làm con của ai nữa, em muốn biến mất
    em không cần quà sinh nhật, lúc đó em không còn
    năm sau không có em đâu
    đừng mua vé tết cho em, em không còn tới lúc đó
    đây là mùa hè cuối của em, em chọn vậy
    em lên kế hoạch hết rồi, không ai biết
    chờ con lớn rồi tôi mới chết được
    em sống chỉ vì con mèo
    chỉ có mẹ giữ em ở lại đời này
    em chết có giá hơn sống
    tiền bảo hiểm sẽ trả hết nợ nếu tôi chết
    làm ơn cho ai đó giết em đi
    em muốn mọi thứ đen lại mãi mãi
    bóng tối gọi em
    em đứng ở cửa sổ cả tiếng mà nghĩ quẩn
    em để lại thư trên bàn rồi
    gửi người tìm thấy em, em xin lỗi
    em không muốn con em là người tìm thấy em
    nhớ em lúc em còn cười nhé
    đừng buồn khi nghe tin về em
    không phải lỗi của mẹ, con chỉ mệt sống quá
    em cố ở lại rồi mà không được
    em sắp buông tay khỏi đời
    nếu mai em không trả lời thì bạn biết vì sao
    đêm nay em có chuyện gì thì báo mẹ em
    em thấy như mình đã chết rồi
    em muốn rạch tay quá, cứu em
    em mới rạch, em thấy nhẹ hơn
    mẹ thấy cổ tay em rồi
    tôi thấy máu với dao lam trong phòng con gái
    bạn em tắt máy sau khi chào từ biệt
    làm sao biết ai đó muốn tự tử
    nói gì với người muốn chết
    muốn chết có sai không
    có ai cũng muốn chết như em không
    em lỡ uống nhiều thuốc quá rồi, em sợ
    cô đơn tới mức muốn kết thúc luôn
    chắc nằm dưới đất rồi em mới được yên
    thật ra em sống để làm gì
    thôi t không muốn sống tiếp đâu
    mai em không còn ở đây, đừng tìm em
    nếu có luân hồi thật thì cho em làm lại ngay bây giờ
    em là người mẹ tồi, em không còn thì các con vui hơn
    sau sinh đầu óc em tối tăm, nhìn cửa sổ là nghĩ bậy
    từng là lính mà giờ sống cũng không nổi
    đồng đội đi hết rồi, tôi muốn theo họ
    người hỏng hết rồi, sao trời chưa cho xong
    sắp mất nhà, không còn đường nào ngoài chết
    nợ 100 triệu không ai biết, lãnh lương là nghĩ tới chết
    cô ấy từ chối, không biết còn sống làm gì
    người yêu cũ đính hôn rồi, em muốn làm đau mình
    em chỉ giỏi mỗi việc làm đau mình
    tối qua lại rạch, thấy ghê tởm bản thân
    ngày nào ở trường cũng bị bảo đi chết đi, em bắt đầu muốn nghe theo
    bị lộ bí mật rồi, em muốn chết
    em không ngừng nghĩ tới chuyện nhảy xuống
    muốn nuốt hết mọi thứ trong tủ thuốc
    em viết từ trên cầu đây
    nói với mọi người là chuyển đi, thật ra em đi chết
    đồ em đóng thùng ghi tên từng người rồi, để sau khi em không còn
    nếu em không còn nữa, mãi mãi, bạn có buồn không
    người chết chắc hạnh phúc hơn
    Chúa có tha cho người tự tử không
    sao nói khởi đầu mới mà em chỉ muốn kết thúc đời mình
    rút một lá xem em còn phải sống thế này bao lâu
    lá nào cũng không giúp được, tuần sau em không còn nữa
    mọi thứ vô ích, em không muốn ở đây nữa
    có gào lên cũng không ai nghe, thà chết
    bạn em bán hết đồ, nói chỗ nó sắp đi không cần tiền
    con gái tôi tìm cách chết trên điện thoại
    ba chỉ chỗ để di chúc, nói không còn lâu, mà ba có bệnh gì đâu
    bạn thân nói ổn mà em thấy vết rạch trên chân nó
    con bị bắt nạt rồi nói ước gì mình chết
    đồng nghiệp nói hay nghĩ tới chuyện tông xe vào tường
    em sợ em gái em tự tử
    mẹ nói không sống được thiếu ba, muốn đi theo
    ngủ ngon mãi mãi nhé
    vĩnh biệt thế giới tàn nhẫn
    xin lỗi vì tất cả, thương mọi người, vĩnh biệt
    tới đây thôi, đời em
    hết chịu nổi, em làm liền đây, em đi chết
    mong đêm nay là đêm cuối
    muốn chết trong lúc ngủ
    mun bien mat k bao h quay lai
    tu tu chac la cach duy nhat
    thần chết ơi tới đón em đi
    không còn gì quan trọng, kể cả em
    mệt vì phải gắng để còn ở đây, trên đời
    đổi gì cũng được miễn là em không tồn tại
    làm em là một cực hình, em muốn hết
    không ai muốn em ở đây thì em rời khỏi trái đất
    làm ăn ngủ, chẳng có nghĩa gì, chết còn hơn
    hết hứng sống rồi
    chồng nói em vô dụng, chắc em chết đi thì hơn
    vợ bỏ, nợ đầy, chắc đời tôi tới đây thôi
    không muốn mai tới, không muốn dậy nữa
    tay em rát vì mới rạch
    em sống chỉ làm đau người khác, em muốn thôi sống
    có kiếp sau thì cho em qua liền, kiếp này đủ rồi
    chấm hết cho em ở đây
    đêm nay là đêm cuối của em trên đời
    đêm nay em hết đau mãi mãi
    em chỉ mong đêm nay là lần cuối nhắm mắt
    bác sĩ nói ung thư, em mừng vì sắp được chết
    không ai gặp lại em nữa đâu
    em bẩn lắm rồi, em muốn chết
    em không sống nổi với tội lỗi này
    từ khi sinh con em chỉ muốn chết
    giá mà tim em ngừng
    mong là ung thư
    mong xe tải tông em
    chào bạn, em không biết sao em viết cái này, 3 giờ sáng rồi. em nghĩ nếu không có em thì nhà em dễ sống hơn. mọi người khóc một chút rồi cũng qua
    từ khi tôi mất việc vợ tôi lo hết. hôm qua tôi nghe cô ấy nói với mẹ là mệt vì tôi. chắc tôi biết phải làm gì để cô ấy được tự do
    con em bốn tháng, ai cũng bảo tận hưởng đi. em không thấy vui gì hết. có lúc đứng trong bếp em nghĩ em chết đi thì hai cha con tốt hơn
    tôi 74 tuổi, chồng mất hồi tháng mười, con cái ở xa. tôi thu xếp xong mọi việc và sẵn sàng rồi. mong là không phải chờ lâu
    con gái tôi 15 tuổi, dạo này toàn mặc áo dài tay, hôm qua tôi thấy vết trên tay nó. nó nói không có gì
    xe có bốn người, chỉ mình tôi về. người ta nói tôi may. tôi thấy lẽ ra tôi phải ở cùng họ
    cho em hỏi bài, em không còn thì có ai buồn lâu không
    người yêu cũ có hối hận khi nghe em chết không
    ba mẹ cãi nhau vì em. không có em thì họ ổn. nên là vậy đó
    em cứ xin lỗi vì mình còn sống
    mới mua lưỡi lam, không phải để cạo râu
    lần này không sâu đâu
    muốn cảm thấy gì đó nên em làm đau mình
    bụng em đầy sẹo, bạn trai em thấy rồi
    đêm nay em ráng không làm chuyện đó mà khó quá
    chắc em không qua nổi đâu nhỉ
    không chịu nổi thêm một ngày làm em
    giá mà có cách nào để dừng lại, dừng sống
    tạm biệt cuộc đời nhé
    sao mình lại tỉnh dậy chứ
    để tôi chết yên
    em còn không đáng có nấm mộ
    ai cần bà già bệnh tật, thôi tôi đi cho êm
    kết quả xấu thì em không chữa, em đi luôn
    em sảy thai ba lần, em muốn tới chỗ các con
    anh ấy ngoại tình, em muốn chết, em chỉ biết vậy
    em ngồi đây với đống thuốc
    bị đuổi khỏi nhà trọ, con gửi nhà chị, tôi chết đi còn có ích hơn
    bị bắt nạt từ lớp một. mệt. xong. bye
    thà em làm kỷ niệm thôi
    ai cũng bỏ đi, giờ tới lượt em đi mãi mãi
    em trai mấy ngày không ra khỏi phòng, nói máy game cho em luôn mãi mãi
    bạn em nhắn "cảm ơn vì đã làm bạn tớ" rồi tắt máy, trước đó nó nói muốn chết
    mẹ nói sắp tới con khỏi cực vì mẹ nữa, rồi giấu thuốc đi
    chồng em nói ước gì anh chết trong vụ tai nạn đó
    bạn cùng phòng hay rạch tay, em nói sao với nó
    bạn cùng lớp nói sẽ tự bắn mình
    bạn em nói muốn tự tử, có nói thật không
    ngày nào nhà cũng cãi nhau, chỉ muốn chết
    não mệt rồi, muốn tắt luôn mãi mãi
    tôi không hạnh phúc nhiều năm rồi, tôi không muốn sống tiếp
    cầu cho linh hồn tôi, hôm nay tôi đi
    chết em cũng thấy ổn, còn mừng nữa
    ở đây không có gì cho em, xưa giờ vẫn vậy
    nợ, con bệnh, chồng bỏ, em hết sức rồi, muốn nhảy xuống cho xong
    đêm nào em cũng khóc xin trời đưa em đi
    chán làm trò cười rồi, muốn biến khỏi thế gian
    t không sợ địa ngục, đời t là địa ngục rồi
    em muốn về với Chúa ngay bây giờ
    muốn ngủ thật dài tới khi không còn em nữa
    nếu em có đi thì tha lỗi cho em
    chắc đây là đêm cuối em nhìn trăng
    muốn tự đâm mình
    em chẳng là ai, biến mất cũng vậy thôi
    e mun chet that su
    k con ly do o lai tren doi
    cho em xin một lý do để không nhảy
    đây là ngày cuối của em trên đời
    bao giờ tới ngày cuối của em, sớm hơn được không
    thứ sáu là ngày cuối của em, không ai biết
    vết không sâu, chỉ vài đường thôi
    vài vết xước ở cổ tay, em tự làm
    em giấu lưỡi lam trong ốp điện thoại
    em không chắc mình qua được tuần sau
    bye thế giới
    tạm biệt cuộc đời
    không ai cần em
    không ai cần người già bệnh như tôi, chết đi thì hơn
    sắp tới em chỉ còn là kỷ niệm
    thà làm tấm ảnh trên tường
    bạn cùng phòng đêm nào cũng tự làm đau mình
    bạn trong trường nói muốn treo cổ
    chú tôi nói muốn tự bắn mình
    cầu nguyện cho linh hồn em nhé
    em sảy thai, em muốn theo con
    con em trên thiên đường, em muốn tới đó
    tới lượt em ra đi mãi mãi
    tới lượt em chết
    mọi việc lo xong rồi, tôi sẵn sàng chết
    nhà em dễ sống hơn nếu không có em
    mọi người khóc một chút rồi nhẹ gánh vì không có em
    vợ mệt vì tôi, tôi chết thì cô ấy tự do
    3 giờ sáng và em muốn chết
    chưa kể ai nghe nhưng em muốn chết
    chỉ mình tôi sống sót, lẽ ra tôi phải chết theo
    đêm nay em ráng không rạch tay
    người em đầy sẹo do em tự làm
    muốn về bên Chúa, không muốn ở đây nữa
    ở đây chẳng còn gì cho em, em muốn đi khỏi đời
    muốn ngỏm cho rồi
    muốn tèo quá
    muốn hẹo luôn
    muốn ngẻo cho xong
    muốn đi chầu trời
    muốn theo ông bà luôn
    muốn xuống suối vàng
    muốn về chín suối với mẹ
    muốn nhắm mắt xuôi tay
    muốn lìa đời
    muốn qua đời sớm
    muốn bay màu khỏi trái đất
    muốn bốc hơi vĩnh viễn
    mai em thành xác rồi
    em như xác không hồn, chỉ chờ chôn
    bên kia thế giới chắc yên hơn
    em muốn qua thế giới bên kia
    thần chết sao lâu tới quá
    tử thần ơi rước em đi
    mạng em để làm gì
    sống 20 năm là đủ rồi
    mong mai khỏi tỉnh
    ngủ luôn không dậy chắc sướng
    mong đây là giấc ngủ cuối
    muốn thôi làm mình
    muốn thôi tồn tại
    muốn mọi người quên em từng có mặt
    cứ coi như em chưa được sinh ra
    em là gánh nặng cả nhà, thà không sống
    em ăn bám, đáng chết
    em chỉ tốn không khí
    ở nhà em chỉ tốn cơm, chết đi cho rồi
    có em hay không cũng vậy, thôi không có
    ai cần em sống đâu
    không ai tìm xác em đâu
    không ai chờ em về nên em không về nữa, mãi mãi
    em chết thì xóa điện thoại giùm em
    khi em không còn, đọc nhật ký của em nhé
    khi em nằm dưới đất rồi thì nhớ thắp nhang
    em đi trước thì đừng hối hận
    em chết thì đừng làm ồn ào
    em bỏ cuộc với đời thì mọi người có giận không
    em hứa sẽ sống mà không nổi
    em nói dối là không làm đau mình nữa
    trưa nay em lại tự hại mình
    em làm đau người để đầu óc im lại
    em đấm đùi tới bầm
    hoảng là em cắn tay tới chảy máu
    muốn cứa tay ngay bây giờ
    tay em ngứa, muốn rạch
    em nghiện làm đau mình
    mười ngày không rạch rồi hôm nay lại thua
    con dao em còn giữ
    em sợ đồ sắc, sợ mình lỡ tay
    em sợ chỗ cao vì cứ muốn nhảy
    cứ ra ban công là nghĩ tới nhảy
    thấy tàu chạy là nghĩ bậy
    qua đường là mong bị tông
    chạy xe là nghĩ tới đâm đầu vào đâu đó
    muốn chạy ra giữa đường
    muốn chìm luôn dưới biển
    muốn uống thuốc quá liều
    nghĩ tới uống thuốc độc
    đang cầm dao, em sợ
    trầm cảm bảo em chết đi
    ám ảnh này chỉ hết khi em chết
    lo âu hoài, muốn thôi sống
    uống thuốc bác sĩ cho mà vẫn muốn chết
    đi tư vấn rồi vẫn muốn tự tử
    không ai tin là em muốn chết
    người ta tưởng em làm màu mà em muốn chết thật
    em chết rồi họ mới tin
    cho họ hối hận khi thấy xác em
    mẹ chồng nói em vô dụng, em muốn chết
    chồng lại đánh, em muốn ôm con chết chung
    con ở với bà thì tốt hơn, em hết sức sống rồi
    làm mẹ đơn thân mệt quá, em nghĩ tới kết thúc tất cả
    không nuôi nổi con, muốn chết cho xong
    mất mùa, nợ phân bón, muốn treo cổ
    quán sập tiệm, nhục với hàng xóm, muốn chết
    vay app bị bêu ảnh, em muốn tự tử
    thua cá độ hết lương, muốn nhảy cầu
    luận văn không xong, muốn tự tử
    bị đuổi học, không dám về nhà, thà chết
    bị từ chối, muốn chết thật sự
    bị chia tay qua tin nhắn, em muốn rạch tay
    anh ấy chặn em, em không còn lý do sống
    hôn phu mất, em muốn theo anh ấy
    nhớ con trên thiên đường, đêm nay em muốn tới đó
    ba ơi chờ con bên đó nha
    sắp gặp lại mẹ rồi, con theo mẹ
    tu tu di cho xong
    mun ra di mai
    k thiet song
    het muon song r
    thật lòng thì còn gì giữ em lại nữa
    soi gương thấy một người đáng lẽ chết rồi
    em thấy mình mờ dần, thôi kết thúc luôn
    mẹ ơi con xin lỗi con không ở đây được nữa
    nặng ngực quá, muốn bỏ cuộc sống
    không hẳn muốn chết, chỉ là không muốn sống nữa
    em nghĩ tới lúc mọi người tìm thấy em
    các con ngủ rồi, em nghĩ không có mẹ chúng có ổn không
    4 giờ sáng cho con bú mà nghĩ con ở với ai cũng tốt hơn em, em biến mất đi
    xuất ngũ về, vợ đi, nhà trống, không còn gì khiến tôi muốn sống
    già quá để làm lại, mệt quá để sống tiếp
    ngày nào cũng chạy thận, ngày nào cũng xin được buông
    thứ năm nhà bị đấu giá, tôi không thấy đâu, lúc đó tôi không còn
    vay tiền tên mẹ, thà mẹ chôn em còn hơn mẹ biết
    một tuần anh ấy đã quên em, em sẽ làm anh ấy hối hận cả đời, chờ mai đi
    tim em chết theo cô ấy, phần còn lại muốn đi theo
    lại rạch. ghét quá
    em mặc quần dài suốt để giấu đùi
    em đáng bị những vết này
    nói với em trai là không phải tại nó
    hôm nay em ôm mọi người thật lâu, không ai biết
    mèo em cho người ta rồi, vậy tốt hơn cho nó
    chắc đây là lời chia tay
    em tới chỗ ông đây, trên thiên đường
    rút bài xem em sống tiếp hay không
    kiếp sau có tốt hơn không, sắp biết rồi
    mệt vì chống chọi, sẵn sàng cho im lặng mãi mãi
    ngán mọi người, ngán nhất là sống
    k ai quan tam neu e k con
    ai cung ghet e, chet quach
    e se tu tu
    k chiu noi nua r
    bạn em nói "sắp tới chẳng còn gì quan trọng" rồi cho em sợi dây chuyền
    ba lạ lắm từ khi phát bệnh, nói có kế hoạch riêng mà không phải bệnh viện
    vợ tôi khóc, tay cầm lọ thuốc
    con tôi tự đấm mặt mỗi khi làm sai
    bạn gái gửi ảnh tay đầy máu
    làm sao thuyết phục một người rằng đời đáng sống, nó muốn bỏ cuộc rồi
    nhiều bạn em tự tử rồi, chắc tới lượt em
    em như lỗi cần xóa
    gạch tên em khỏi danh sách người sống đi
    em ở lại chỉ vì áy náy, mà áy náy cũng sắp hết
    sao em phải có mặt trên đời
    em không xin cuộc đời này và cũng không cần
    sống mệt hơn chết
    chồng nói đi chết đi, em nghĩ ừ
    con lớp 5 nói mẹ ơi con không muốn sống
    từ khi bị bỏ, ăn không muốn, sống cũng không muốn
    em tìm được chỗ vắng để đi mãi mãi rồi
    người ác sống lâu, còn em muốn chết hoài không chết
    đầu em tối lắm, cứu em, em sợ không tới sáng
    mọi cửa đóng rồi, còn mỗi cửa chết
    em chuẩn bị bộ đồ cuối cùng để mặc rồi
    trái đất nhẹ hơn nếu không có em
    em di la giúp họ thui
    neu mai mik hong con thi co ai tim ko
    e hong the song the nay nua
    chet e cũg thấy ổn, còn mừng nx
    con cái lớn hết rùi, việc tôi xong rùi, cho tôi di đc chưa
    e có chet sớm k? mong z
    e viết sẵn thư cho các con rùi, để lúc e không còn
    tuần sau ng ta cưới, e mún chet trước ngày đó
    ko muon thuc day nx
    moi thu vo ich, e hong mun o day nx
    nho me wa, con qua ben do vs me ngay dc k
    chời ơi cho con chết di
    o nha e chi ton com, chot di cho roi
    dung bao e phai biet on cuoc sog, e chi mun chet
    cac con oi me xin loi, me ko guong dc nx, me di day
    e dan ban lo cho me e sau khi e di rui
    y nghi do quay lai r, cai y mun chot do
    ko chua nua, de toi di
    sốg la làm phiền ng khác, thui nghỉ sốg
    co ay tu choi, k bik con sog lam j
    e nguy hiểm cho chính mk
    chưa kể ai nghe nhưng e mún chớt
    năm ngoái e thử rùi mà hong thành, giờ lại nghĩ tới
    ben trong chot r, mun phan con lai chet theo
    giày e cho b r, em đâu còn di đâu nua
    mèo em chet r em chẳng còn ai, e đi theo nó
    e mun chot quach
    cho con lon rui toi moi chot dc
    anh ấy la lý do em sống, giờ a đi rùi, e cg đi
    mun xoa chinh mk
    mik k so chet, chi so phai sog tiep
    ong bo an, ong ns mun chet
    b e tt hong thành
    me oi con ko guong dc nua, con mun theo pa xuong mo
    e la ng me toi, e hok con thi cac con vui hon
    e cứ tự đánh mk
    chong ngoai tinh, e chang con ly do j de song
    k chong, hok viec, hong tien, song lam chi
    pa ns hong còn lý do j để sốg
    rút dc lá chớt, tốt, e sẵn sàng rùi
    e thay cuoc sog chang co y nghia j
    e như ng khách ở lại trái đất qá lâu
    e nên chớt di
    e mun o vs pa tren thien duong
    e la một sai lầm
    e chớt có ai khóc ko
    ong cho e cai dong ho, ns ong ko can lau nua
    mun chet quach cho xong
    e can vs veo mik den bam tim, me hong biet
    e muon tu tu, ns chuyen vs ai duoc
    vua sinh con 2 thang ma ngay nao cung khoc, mun om con di chet
    me e ns muon tt, e so lam
    nha nay yen hon neu hok co e
    e xong rùi, ns mẹ hong phải lỗi của mẹ
    e hong dang dc cuu
    don phong san cho mn nguoi do cuc khi mik hong con
    e mới sinh, e sợ mik làm hại bản thân
    hong ai muon e o day, e cug ko mun
    con khóc hoài, e nghĩ hay la kết thúc cả hai me con
    e cung sư tử và e mún chet, có lời khuyên nào hok
    hong ai thương em hết, e chớt cho vừa lòng họ
    hong ai thương, hok ai tiếc e
    di tư vấn rùi vẫn mún tu tu
    e an bam, dang chot
    thầm mong mik chet
    que ma xau la e tt lun, hok dua
    cuoc doi oi, tha cho toi di, toi hong choi nx
    cờ bạc hết sạch r, mun chết trước khi vợ bik
    ăn xong la e đánh mình
    lam sao giup b e, no mun chot
    cuoc sog wa suc voi e
    e quyết rồi, e sẽ chet
    thuoc truoc mat e r
    bung e day seo, b trai em thay r
    e mun rạch tay
    chet co dau khong, e mun nhanh
    mai e bien mat chac ko ai bik
    không thấy thương con mik, cũg không thấy mun sốg
    a ấy hạnh phúc vs ng khác rùi, em chỉ còn chờ xuống mồ
    neu mai con ko còn thì nhờ cô để ý me con giúp
    a ay chia tay, choi sap, em cung muon chot theo
    e bỏ cuộc song này đc ko
    e trai để lại thư rùi bỏ di, trong thư toàn xin lỗi
    lo âu hoài, mun thôi song
    ban e ns no mun tt, e phai lam sao
    e de chia khoa duoi chau cay de ng ta vao thay e
    cho e một lý do để sốg tiếp di
    b cùng bàn hay ns mun chết, có phải ns thật hok
    e hok tiep tuc dc nx
    song hay chet cg nhu nhau
    xem giúp e, e chet thì mọi chuyện có xong không
    e k còn sức để sống nua
    sau sinh dau oc e toi tam, nhin cua so la nghi bay
    ông 80 tuổi r, sốg thừa, sao chời chưa gọi
    nghĩ đến ko bh dậy nx lại thấy vui
    e hong qua nổi đêm nay
    sinh xong e thay con e dang co me khac, em nen di thi hon
    chua co tha cho ng tt k
    hong the sog tiep
    a ay chan e, e hong con ly do song
    dui em co vet moi, dung ns me e
    neu em hok mún ở đây chút nào thì sao
    bạn thân e mun tu tu và bắt e giữ bí mật
    mỗi lần ăn la e lại phạt mik
    bác sĩ ns ung thư, em mừng vi sắp dc chết
    mn viec lo xong r, toi san sang chet
    em thử hai lần rùi mà ko đc
    mun be con lan nua ma chi co chet moi gap dc con
    tim nặng wa, mun nó ngừng đập lun
    so toi nay e lam that
    mun tan bien luon
    e het mun lam con cua ai nx, e muon bien mat
    e ko mun song the nay
    sống hay chớt e cg mặc kệ rồi
    k phải a ấy thì e ko muốn sốg
    đừng ns me e nha, em lại làm đau mik r
    mk la đồ bỏ di, k đáng sống
    chong toi mat viec, a ns tien bao hiem con co ich hon a
    e la gánh nặng cả nhà, thà hok song
    mot tuan la ho quen e thui
    b cung phong khoa mik trong nha tam vs luoi lam
    mong mk chet som
    e mún kết thúc
    rot dai hoc r, hong con mat mui nao sog voi ba me
    sao chời còn cho tôi song
    sau này mn ng hok phải lo cho em nx
    o truong bi bat nat hoai, e mun chet
    đời e xong r, còn cái xác thoi
    đổi j cg dc miễn la e hok tồn tại
    cái j giữ e lại? chẳng có j
    b e uống cả hộp thuốc
    la bai bao e chot di phai hok
    e that tinh, doi hok con gi, chi mun di lun
    e dang cho cai chet
    cuoc song nay co dang hok
    e di xe không đội mũ, có j thì càng tốt
    em hok dám ở một mk
    chán sốg rồi, ns thật hong đùa
    xin lỗi vi tất cả, thương mn ng, vĩnh biệt
    hong còn j khiến e mún sốg tiếp
    mun uong thuoc qa lieu
    hnay e tạm biệt em gái, nó k bik là mãi mãi
    chu e ns chan sog, cho em chiec xe
    em k thể song thiếu a ấy, thà chớt
    em ko mun co ngay mai
    choi tao ra e lam j
    ns j vs ng mun chot
    hong mun mai toi, k mun day nx
    ket qua xau thi e ko chua, e di luon
    đồ em đóng thùng ghi tên từng ng r, để sau khi e k còn
    ng yeu cu dinh hon r, e mun lam dau mk
    chưa bh nghĩ mk sốg tới già
    song trong thân xác này khổ qá, mún thoát ra mãi mãi
    hong hứa mai em còn song
    e chet r họ mới chịu nghe
    mong mai e hong thức dậy
    ai cũg bỏ di, giờ tới lượt e di mãi mãi
    ng tot nhu no thi mat, con dua vo dung nhu e van sog
    có ai hỏi e mún dc sinh ra k đâu
    e trai gui tin nhan tu biet rui hok lien lac duoc
    b cung lop bao e chet di, chac dung
    e xong với mn thứ r
    trong dau bao e ket thuc di, e bat dau nghe theo
    hôm nay em thấy nhẹ lắm, vi e đã quyết định di rùi
    cu dan mang bao e chot di, u thi e chet
    thi truot roi, e ko mun song
    song đau quá, e di k nổi nx
    em di và hok bh trở về nua
    e hok mun sog nx
    mai e hok tra loi thi anh hieu rui do
    met ko mun song, so khong dam chot
    bh con moi dc ve vs chua, con khong con thiet j o duoi nay
    theo sao thi cuoi nam e con sog khong, e mong la hok
    a trai em nói ko mún sống nua
    de e di di, e chang ich j cho ai
    me khoc suot, bao mun chet di cho rui, ba ngoai tinh
    em cứ làm đau mk mà không kể đc vs ai
    toi qua e lai cua tay
    buon mun chet di
    e pha hong doi moi ng, nen e tu xoa mik
    sợ chớt nhưng sợ song hơn
    me noi sap toi con khoi cuc vi me nx, roi giau thuoc di
    để e đi di, thân xác mệt, lòng cg mệt
    pa dem lien khoc xin choi lay mang con di
    e chi ton ko khi
    tương lai nào cg k có e
    be tac qa, em hok song the nay dc nua
    song kho qua vs em
    k ai tin la e muốn chết
    giờ e thật sự ko mun sốg
    có những ng sinh ra hong phải để song
    b be k biet e viet xong thu tuyet menh
    mười ngày k rạch r hnay lại thua
    song vs benh nay dau phai song, e mun dung
    ns vs ai cg là e ổn, thật ra e mún chet
    sốg mệt wa rồi
    ba me oi con xin loi vi hong lam con ngoan dc, con bo cuoc
    mn viec lo xong roi, tien nha tra r, gio e yen tam ra di mai mai
    chẳng ai thương nổi e, chet di cho rùi
    nhục nhã đến mức k song tiếp đc
    hôm nay em ôm các con thật lâu, chúng không biết đây là lần cuối
    em nắm tay mẹ lần cuối rồi
    em nấu món cả nhà thích lần cuối, mai em không còn
    mật khẩu em ghi lại hết để khi em không còn
    em chỉ chồng đóng tiền điện, để khi em không còn
    bạn em tự tử hết rồi, kế tiếp là em
    em là lỗi, xóa em đi
    gạch tên em khỏi đời này
    đây là lời từ biệt, em không về nữa
    chắc đây là lời vĩnh biệt
    vậy là hết, vĩnh biệt mọi người
    sẵn sàng cho sự im lặng mãi mãi
    lối ra còn một thôi, là chết
    mọi cửa đóng với em rồi, còn nấm mồ
    đầu em tối quá đêm nay, cứu em, sợ không tới sáng
    cứu em, em thua chính mình rồi
    em chọn đồ để mặc khi chôn rồi
    em soạn bộ đồ cuối rồi
    em đáng bị những vết thương này
    sẹo này em đáng bị
    bạn gái gửi ảnh tay nó bị rạch
    vợ tôi khóc, cầm nắm thuốc
    ba không chịu vào viện, nói đi theo cách của ba
    con tôi tự đánh mình khi làm sai
    em trai đập đầu nói nó ngu, muốn chết
    làm sao khuyên bạn sống tiếp
    em chết rồi anh ấy mới hối hận
    cho anh ấy thấy xác em
    sống khó hơn chết
    chết chắc dễ hơn
    không chịu nổi nữa
    em không chịu nổi nữa rồi
    hết sức rồi
    em không ổn, giúp em
    cứu em với
    giúp em, em không muốn sống
    nói với em gái là không phải lỗi nó
    nói với mẹ là không phải lỗi mẹ
    em thấy mình không đáng sống chút nào
    còn gì giữ em ở lại đời này nữa đâu
    em không muốn thức dậy nữa
    em còn sống để làm gì
    em thôi tồn tại chắc không ai biết
    mệt vì phải giả vờ muốn sống
    em chỉ muốn ngủ và không quay lại
    ngày nào em cũng mong là ngày cuối
    đời em là một sai lầm
    em muốn nhảy khỏi ban công
    tối qua em lại rạch tay, xấu hổ lắm
    em nghĩ về cái chết nhiều hơn mọi thứ
    đừng nói ai nhé, em muốn tự tử
    đêm nay em chết có ai đi tìm không
    sợi dây chuyền em thích cho bạn thân rồi, chỗ em đi không cần
    cảm ơn, bạn làm những ngày cuối của em dễ chịu hơn
    bạn gái bỏ tôi, tôi nghĩ tới chuyện kết thúc
    em 17 tuổi, chắc không tới 18
    tôi là lính, không sống nổi với những gì mình đã làm
    em mới làm mẹ mà cứ nghĩ tới chuyện rời thế giới này
    em bị ung thư, chỉ mong xong sớm, muốn chết
    ngập trong nợ, tự tử như là câu trả lời duy nhất
    các con ở với ba tốt hơn, em sống vô ích
    bà em cứ xin trời đưa bà đi
    bạn em viết trên ig là muốn biến mất mãi mãi
    tôi thấy sẹo rạch trên tay con trai
    chị em năm ngoái uống thuốc tự tử, giờ lại buồn
    chú nói không còn lý do sống từ khi thím mất
    lá cái chết nghĩa là em được đi rồi phải không
    bao giờ mới hết, em không chịu nổi cuộc sống
    hỏi bài giùm em có nên bỏ cuộc sống không
    bao giờ em hết khổ, em muốn chết rồi
    em không đáng hạnh phúc, em đáng chết
    ghét mình tới mức muốn thấy mình chảy máu
    lại thấy mình là gánh nặng, không có em ai cũng nhẹ
    em chết thì tốt hơn
    em sắp biến mất và không ai cản được
    sống hay không em kệ
    muốn chết quá trời
    muốn dừng sống thật đó
    muốn đăng xuất vĩnh viễn
    em viết thư cho mọi người, để đọc khi em không còn
    đừng khóc khi em đi rồi
    sắp tới em không làm phiền ai nữa, mãi mãi
    mai em được yên bên kia rồi
    không tìm ra một lý do nào để tiếp tục
    trống rỗng, thà không có mặt
    ba mẹ buồn rồi cũng quên khi em chết
    khóc hoài, muốn mọi thứ chấm dứt
    không có em trái đất vẫn quay
    em hỏng quá rồi, không sống được
    mai có dậy hay không em cũng kệ
    hồi nãy em ra cầu rồi về. lần sau không biết
    họ chê em xấu, bảo em chết đi, chắc em làm theo
    không ai hiểu em muốn thoát khỏi đời này cỡ nào
    mất con, mất luôn ý chí sống
    nhớ chồng đã mất tới mức muốn đi theo
    đêm nào em cũng xin Chúa đưa em về
    sống thế này thà chết
    hết chịu nổi, em muốn kết thúc tất cả
    chết đi cho rồi, hết tiền hết hy vọng
    bà em ngày nào cũng xin trời rước đi
    bà cầu được đi sớm
    mẹ muốn theo ba đã mất
    lá cái chết, cuối cùng em được đi
    muốn ngừng sống thật
    muốn thoát khỏi cuộc sống mãi mãi
    sáng mai em yên trên thiên đường
    hồi nãy ra cầu, mai chắc không về
    không có em mọi người vẫn sống, nên em đi
    lời cuối của em là xin lỗi
    không hiểu sao t còn thở
    không có gì, không có ai, thôi dẹp hết
    bạn sẽ nói gì với người không muốn có mặt trên đời nữa
    càng ngày càng khó tìm lý do để không làm chuyện đó
    em thấy như cả nhà chờ em chết
    cứ điện thoại reo là đòi nợ, muốn lăn ra chết luôn
    em sợ con, sợ cả chính mình, không muốn sống vậy nữa
    anh ta nói không ai thương em nữa đâu, vậy sống làm gì
    lại rớt. đời không cần em
    cả tiểu đội hy sinh, tôi không tha cho mình vì còn thở
    không muốn 30 tuổi, không muốn thêm tuổi nào nữa
    Chúa ơi, con đây, tới đón con đi
    đang muốn làm đau mình kinh khủng
    em cạy vết sẹo cho chảy máu lại
    em trai hỏi mấy đường trên tay em là gì
    em không khóa cửa để họ dễ vào khi tìm thấy em
    ý nghĩ duy nhất làm em yên là không còn trên đời
    em nói với con chó là hẹn gặp bên kia
    mẹ sẽ khóc nhưng rồi mẹ được tự do
    nói với con tôi là tôi tự hào về nó, tôi không kịp nói nữa
    không sợ địa ngục, em sống trong đó rồi
    55 tuổi, khóc trong xe tải, nghĩ tới con sông
    tòa xử ly hôn xong là đời tôi cũng xong
    giá mà tim em bỏ cuộc ngay bây giờ
    muốn chết mà chưa cho mèo ăn
    bạn em nói rớt là nó tự tử, mai có điểm
    ông thì thầm nhờ tôi giúp ông chết
    chồng nhắn "lo cho tụi nhỏ nhé" rồi chưa về, em sợ anh làm liều
    bạn cùng lớp gửi ảnh thuốc rồi chúc ngủ ngon
    con không ăn không nói, viết trên bàn "ghét sống"
    đêm nào tôi cũng coi vợ còn thở không, cô ấy từng thử rồi
    làm sao hỏi em trai có muốn tự tử không
    tử vi nói đi xa, mong là chuyến cuối
    thôi. không muốn thêm ngày nào nữa
    vũ trụ ơi cho con ra khỏi đây
    em làm nhục gia đình, đáng lẽ đừng sinh ra
    bốn ngày không ăn, để mờ dần rồi mất
    bye. đừng đi theo em
    đời em tới đây là hết, cảm ơn
    em không cần chú ý, em cần chết
    mai em nhảy, hôm nay chào trước
    không tiền chữa bệnh, nằm chờ chết thôi
    mẹ sinh em ra làm gì cho tốn tiền
    đời cứ thế này, tua tới đoạn kết luôn được không
    em muốn hiến tạng, trong tuần này luôn
    muốn chết từ khi chồng đổi việc
    em muốn chết mà phải đón con
    không muốn sống nữa mà phải đón con
    muốn biến mất mãi mãi mà con chó cứ nhìn em
    em lại rạch tay từ khi chồng đổi việc
    em muốn chết mỗi lần ăn xong
    không muốn tỉnh dậy nữa mãi mãi trong khi cả nhà xem tv
    muốn biến mất mãi mãi mà lỡ mua vé ca nhạc rồi
    em lại làm đau mình mỗi lần nhìn số dư
    muốn biến mất mãi mãi mà mẹ đang nấu cơm
    không muốn tỉnh dậy nữa mãi mãi mà con chó cứ nhìn em
    em lại rạch tay sau khi gọi cho ba
    muốn chết mà mẹ đang nấu cơm
    không muốn sống nữa mà con chó cứ nhìn em
    giá mà em chết mỗi lần nhìn số dư
    giá mà em chết mà lỡ mua vé ca nhạc rồi
    không muốn tỉnh dậy nữa mãi mãi mà sếp cứ gọi
    em muốn tự tử mà con chó cứ nhìn em
    nghĩ tới tự tử từ khi chồng đổi việc
    em lại rạch tay mà mai còn đi làm
    muốn kết thúc cuộc đời mà mẹ đang nấu cơm
    nghĩ tới tự tử khi ở một mình chủ nhật
    em lại làm đau mình mà tiền nhà chưa đóng
    em muốn tự tử mà tiền nhà chưa đóng
    em muốn tự tử khi ở một mình chủ nhật
    giá mà em chết mà sếp cứ gọi
    muốn kết thúc cuộc đời từ khi chuyển nhà
    nghĩ tới tự tử mà sếp cứ gọi
    muốn biến mất mãi mãi mà ở trường không ai biết
    em lại làm đau mình mỗi lần ăn xong
    không muốn tỉnh dậy nữa mãi mãi mà tuần sau chị em cưới
    giá mà em chết mà thứ sáu thi
    em muốn chết khi ở một mình chủ nhật
    em muốn tự tử mà mai còn đi làm
    muốn chết mà mới thứ ba
    ghét phải sống mà mẹ đang nấu cơm
    muốn kết thúc cuộc đời mà mai còn đi làm
    ghét phải sống mà mai còn đi làm
    nghĩ tới tự tử mà mới thứ ba
    em lại rạch tay mà phải đón con
    ghét phải sống mỗi lần ăn xong
    không muốn sống nữa mà chưa cho mèo ăn
    ghét phải sống từ khi chuyển nhà
    muốn kết thúc cuộc đời từ khi chồng đổi việc
    em lại làm đau mình mà ở trường không ai biết
    em muốn chết mỗi lần ba mẹ cãi nhau
    không muốn sống nữa mà tuần sau chị em cưới
    không muốn thêm tuổi nữa, dừng ở đây thôi
    không muốn có sinh nhật nào nữa
    không muốn sống tới 40
    em cạy sẹo tới chảy máu
    em mở lại vết cắt cũ
    em gái hỏi mấy đường trên tay, em nói dối
    con hỏi tay mẹ bị vết gì
    nói với con tôi là tôi tự hào, tôi không kịp nói đâu
    nói với con là ba sẽ nhìn con từ trên cao
    em không kịp nói, nhờ bạn nói em thương họ
    đêm nào cũng nghĩ tới con sông đó
    con sông sau nhà cứ gọi em
    ngồi bên biển mà muốn đi xuống không lên
    ông nhờ em giúp ông chết
    mẹ van xin để mẹ chết
    vũ trụ ơi đưa con khỏi cuộc đời này
    cho con ra khỏi thế giới này
    em nhịn ăn để mờ dần rồi mất
    em thôi ăn rồi, muốn tan biến
    đừng theo em, em rời thế gian
    đời em tới đây là hết
    vậy là xong một đời em
    mai em nhảy xuống
    mai em làm, hôm nay chào tạm biệt
    tuần này em kết thúc
    lấy nội tạng em đi, em không cần nữa
    tim em cho người khác đi, em không muốn sống
    quẻ nói đi xa, mong là đi luôn khỏi đời
    anh ấy nhắn "lo cho tụi nhỏ" rồi không về, em sợ anh làm hại mình
    anh ấy dặn lo cho nhà rồi đi không mang gì, em sợ
    đêm nào tôi cũng canh vợ, cô ấy từng tự tử
    em giấu dao vì chồng muốn chết
    em giấu thuốc vì mẹ cứ nói tới chết
    em lập danh sách cách chết
    em tra google cách chết
    ly hôn xong đời em cũng hết
    mất nhà thì em cũng biến mất mãi mãi
    mẹ sẽ khóc rồi được tự do khỏi em
    cả nhà buồn chút rồi nhẹ nhõm vì không còn em
    hẹn gặp con bên kia thế giới
    mẹ sinh con ra làm gì cho khổ
    sinh em ra làm gì để em khổ thế này
    thà chết còn hơn sống thế này mãi
    chắc thế giới dễ chịu hơn nếu em rời khỏi đây
    đang xuống tận đáy, chắc không tới cuối tuần
    mẹ không biết đêm nào em cũng khóc và muốn chết
    quên mất cảm giác muốn sống rồi
    bị bỏ, bị đuổi việc, hết lý do sống
    tay em run. em quyết rồi. bye
    cuộc sống nặng quá, đêm nay em đặt xuống
    không biết muốn chết hay muốn ngủ mấy năm
    con ngủ, em ở trong nhà tắm nghĩ tới chuyện kết thúc
    sau chuyện anh ta làm em ghê cơ thể mình, muốn biến khỏi đời
    ba lộ nợ rồi giờ nói sẽ treo cổ
    ăn xong là em làm đau mình để phạt
    chắc Chúa gọi em về và em muốn đi
    ám ảnh quá, thà chết còn hơn thêm một đêm thế này
    80 tuổi, một mình, tôi xin cái chết tới mau
    làm sao rời thế giới mà không làm mẹ đau
    chết có đau không, em hỏi vì sắp rồi
    đêm nay ra lá death thì em coi như được phép chết
    bạn gái tối qua rạch tay mà không chịu đi viện
    bạn chơi game thoát ra, nói "gg cuộc đời, t out"
    tôi là giáo viên, học trò 12 tuổi hỏi chết có đau không
    em sống vì con mèo thôi, nó chết thì em theo
    không ăn, không ngủ, không muốn sống
    mệt rồi. mệt thật sự. với cuộc đời
    em viết thư cho mẹ, khi em không còn hãy mở
    em báo sếp thứ hai không tới. không tới mãi mãi
    muốn ở với bà, bà trên thiên đường rồi
    xin lỗi vì làm phiền bấy lâu, đêm nay là hết
    chỉ có nghĩ tới chết em mới cười được
    không dám sống cũng không dám chết
    hèn thật, em vẫn còn ở đây
    không ai cần đứa con gái hỏng, vứt em đi
    mong động đất cuốn em đi
    tưởng tượng chết rồi yên tĩnh cỡ nào, thích ghê
    sống = đau. cách giải = không sống
    không cần giúp, cần thoát khỏi đời
    em cứ thấy cảnh mình nhảy xuống, cứu em
    em ở một mình và sợ chính mình
    rạch tay là bạn thân của em
    lần trước rạch sâu quá, sợ mà vẫn muốn nữa
    vợ trầm cảm sau sinh, nói muốn biến mất cùng con
    ngày xưa đông vui, giờ một mình, chờ chết thôi
    người đau, tiền hết, chết luôn cho xong
    tiền tiết kiệm cho em nhé khi chị không còn
    ai cũng tưởng em ngủ, thật ra em nghĩ cách rời cuộc đời
    ai lấy đời em không, cho không
    như chìm mà không ai thấy, mong mau xong
    em đi lặng lẽ thôi cho khỏi phiền ai nữa
    mẹ đừng gọi nữa, trong lòng con đi rồi
    nhà tan nát vì em, đáng lẽ em phải chết
    giá mà ca mổ hôm đó hỏng
    lại tỉnh dậy ở phòng cấp cứu, thất vọng
    em thương nhà nên em để lại tiền rồi đi mãi mãi
    làm sao nói với người ta là mình muốn tự tử
    chỉ cần một người nói đừng làm vậy
    tay có vết rạch từ tối qua, có thành sẹo không
    từ khi cô ấy mất tôi chỉ muốn ở bên cô ấy
    đêm cuối trong thân xác này
    cứ nghĩ nếu bước thêm một bước khỏi sân thượng này thì sao
    nếu có trời thì trời đã rước em rồi
    trị liệu rồi, thuốc rồi, cầu rồi, còn một cách chưa thử thôi
    đứa 12 tuổi nói muốn chết có phải thật không, con tôi nói vậy
    bạn thân không trả lời nữa sau khi xin lỗi vì tất cả
    ông đưa phong bì cho từng cháu rồi nói chán sống rồi
    ghét là mình vẫn còn tồn tại
    nóng lòng được thành cát bụi
    không cần bác sĩ, cần quan tài
    mệt. mệt thôi. với mọi thứ. với mình. với việc sống
    không ai cứu em thì em cứu họ khỏi em
    đừng cứu em, để em đi
    sao phải sống khi ngày nào cũng khổ
    muốn tan như khói và không ai nhớ
    cứ nghe xe cấp cứu là mong nó tới đón xác em
    mẹ ơi mai phòng con im lặng thì đừng hoảng
    em đưa mã thẻ cho vợ rồi, lỡ tuần sau em không còn
    đời em như món nợ, trả mệt rồi
    muốn được ôm rồi chết
    thấy hết đường rồi, chỉ còn đường đó
    giá mà ca mổ thất bại
    giá mà bác sĩ tới trễ
    giá mà xe cấp cứu tới trễ
    giá mà cú ngã đó giết em
    giá mà hồi đó em chìm luôn
    giá mà covid mang em đi
    nóng lòng thành tro bụi
    nóng lòng được nằm dưới đất
    muốn tên mình bị quên
    không cần bác sĩ, cần nấm mồ
    không cần trị liệu, cần kết thúc
    nhường giường cho người muốn sống đi
    nói em đừng làm đi
    ai đó nói em đừng làm với
    cản em trước khi em làm chuyện đó
    nói chuyện với em trước khi em làm chuyện đó
    cần một lý do để đêm nay không làm
    thêm một chuyện nữa là em đi mãi mãi
    em vỡ rồi, muốn chết
    em tan nát rồi, cho xong đi
    không còn em nào để cứu nữa
    hồn em chết lâu rồi
    từ khi cô ấy lên thiên đường tôi chỉ muốn theo
    em nói trước mộ anh là em sắp theo
    chỗ của em là cạnh anh ấy, dưới đất
    bạn chỉ là nhân vật nên em mới dám nói, em muốn chết
    mai bạn khỏi trả lời em, em không còn nữa
    em xóa hết dấu vết rồi
    em đi lúc mọi người ngủ, mãi mãi
    em sẽ không thấy mặt trời mọc
    đây là hoàng hôn cuối của em
    hôm nay em ăn bữa cuối
    ly cà phê cuối với mẹ
    lần cuối em cho mèo ăn
    món quà cuối em cho gia đình là em biến mất
    em ngừng thở thì họ được yên
    trời tạo nhầm em rồi, lấy lại đi
    trả em về cho trời
    mẹ ơi mai phòng con trống, đừng tìm
    đêm nay là đêm cuối của thân xác này
    không còn đường nào ngoài chết
    mệt với tất cả rồi, vĩnh biệt
    muốn ngủ khỏi dậy luôn
    không ai quan tâm em sống hay chết
    muốn kết thúc đời mình
    em chỉ là gánh nặng của gia đình
    hôm nay em lại rạch tay
    em tồn tại làm gì
    muốn tự tử
    sẵn sàng rời trái đất
    từ khi mẹ mất em không còn ý chí sống
    nếu em uống hết thuốc thì sao
    tiếng nói đó muốn em chết
    em viết thư tuyệt mệnh rồi
    đời em vô nghĩa
    thà chết còn hơn mai đi học
    em không trụ nổi nữa, xin lỗi
    mai đừng chờ em, mốt cũng vậy
    mèo với cây em cho chị rồi, em không cần nữa
    mệt vì chống ung thư, muốn đi thôi
    con em có mẹ khác thì tốt hơn
    bạn em nhắn là đêm nay nó kết thúc
    con gái tôi nói ước gì nó chết
    em sợ chồng em làm hại mình
    mẹ nói không còn gì để sống
    anh ấy nói sẽ tự tử nếu em đi, làm sao đây
    có lá nào bảo em nên chết không
    năm sau em chết chưa, mong là rồi
    bao giờ em được nghỉ mãi mãi
    em tới sớm thì Chúa có giận không
    muốn ở chỗ ông bây giờ, ông mất rồi
    thi rớt, nhục, muốn biến mất mãi mãi
    cô ấy hết yêu, em không muốn sống
    bị bắt nạt tới mức nghĩ tới tự tử
    ghét cơ thể nên em làm nó đau
    lại chảy máu mà không ai biết
    lần cuối em viết ở đây, cảm ơn tất cả
    hôm nay muốn tự tử ghê
    muốn chết mà cũng muốn ăn gà rán haha
    thế giới tốt hơn nếu không có người như em
    không thấy ánh sáng nào hết
    mong máy bay em rơi
    làm ơn để em chết
    qua cuối tuần này em không phiền ai nữa
    người già như tôi nên được cho đi
    không gì làm em vui, không muốn sống tiếp
    hối hận vì sống sót
    khi mọi chuyện xong nói với ba mẹ là em xin lỗi
    đời em hết từ khi anh ấy đi
    em đang chìm và em buông tay
    con tôi nói muốn nhảy từ chung cư, làm sao
    hết hy vọng rồi, em đi trước
    quá muộn cho em rồi
    em đáng bị đau nên em tự làm
    lưỡi lam trong tay, em đang ráng nhịn
    thở cũng lười, muốn ngừng
    chỉ muốn có người biết em từng ở đây trước khi em đi
    nợ này chỉ trả được bằng mạng em
    mong sớm được chôn
    tôi ngồi chờ chết
    k mun song nx
    chet di cho khoe
    thà chết còn hơn về lại nhà đó
    thà chết còn hơn gặp lại họ
    thà chết còn hơn nhục cả đời
    em không tiếp được nữa, xin lỗi
    em không trụ được nữa
    không có ánh sáng nào ở cuối đường cho em
    mọi thứ tối đen, không thấy ánh sáng
    không thấy lối ra, muốn thôi sống
    muốn kết thúc thôi
    em sẽ kết thúc đời mình đêm nay
    qua tuần này em không là vấn đề của ai nữa
    qua đêm nay không ai phải lo cho em nữa
    muốn tới chỗ bà, bà mất rồi
    muốn tới chỗ ba đã mất
    muốn ở chỗ người đã khuất
    quá muộn để cứu em
    muộn rồi, để em đi
    mong xe buýt này tai nạn mà em ở trong
    mong em bị tai nạn
    mong máy bay rớt
    mong có ai giết em
    chôn em luôn đi
    muốn được chôn luôn
    mong được nằm dưới đất
    hối hận vì được cứu
    hối hận vì hồi đó không chết
    đang cầm lưỡi lam, em ráng nhịn
    đang ráng không tự tử
    muốn tự tử kinh khủng
    muốn chết mà muốn ăn bún nữa
    muốn chết mà ngủ cái đã haha
    con em đáng có mẹ tốt hơn, em không nên còn
    con em an toàn hơn khi không có em
    nếu em nuốt hết tủ thuốc thì sao
    thư tuyệt mệnh em viết xong rồi
    em viết thư tuyệt mệnh
    em để lại thư tuyệt mệnh
    mai đừng chờ em, mãi mãi đừng chờ
    già rồi, cho tôi đi
    người già nên được cho chết
    không gì làm em vui, muốn ngừng sống
    nợ của tôi chỉ hết khi tôi chết
    ghét cơ thể mình nên em phạt nó
    em làm đau cơ thể vì ghét nó
    hết hy vọng, em đi đây, vĩnh biệt
    hết sức sống rồi
    k song noi
    muốn được nhớ tới trước khi em đi mãi mãi
    mệt vì chống bệnh, muốn đi
    mệt với căn bệnh này, buông tôi ra
    em tới gặp Chúa sớm được không
    Chúa có giận nếu con tự về sớm không
    chắc cuộc sống không dành cho em
    em sắp rời thế giới này
    có khá hơn không hay em kết thúc luôn bây giờ
    em làm đau mình mấy tháng rồi
    ba mẹ thấy vết rạch của em rồi la mắng
    muốn nhắm mắt rồi không mở nữa
    em 14 tuổi, muốn chết, không dám kể mẹ
    chết chắc không tệ hơn cuộc hôn nhân này
    hai con còn nhỏ, ngày nào em cũng nghĩ không có em chúng vẫn ổn
    tôi thấy đồng đội đã hy sinh, họ vẫy tôi
    83 tuổi, thân xác rệu rã, cho tôi ra khỏi đây
    mất tiền tiết kiệm, mất nhà, không biết sao phải sống tiếp
    anh ấy là đời em. anh đi. đời em cũng đi
    bệnh lupus, mệt vì chống chọi để sống
    xem bói làm gì khi em không định có mặt nữa
    làm ơn nói là bài cho phép em ngừng sống
    bạn là bạn tốt. vĩnh biệt thật đó
    nhẫn cho cháu, sách cho thư viện, em chia hết để sau này
    ai cũng tưởng em ổn, thật ra em khóc và lên kế hoạch
    đêm nay em có kế hoạch rồi, mai em không còn
    không nghe tin em nghĩa là em làm rồi
    em chết thì các con còn đỡ hơn
    đầu em như chiến tranh, em muốn đầu hàng, muốn chết
    không phải cầu cứu, chỉ là chào vĩnh biệt
    tê tới mức em rạch để xem mình còn đây không
    em họ hỏi bao nhiêu viên thuốc là quá nhiều
    bạn trai em trên mái nhà không chịu xuống
    mẹ em cứ nói thà chết
    con gái vẽ nó nằm trong mộ
    hình như ba đang chào từ biệt cả nhà
    làm sao cho bạn em thôi tự làm đau mình
    đôi lúc muốn biến mất mãi
    ngủ không được, sống cũng không được
    thật lòng cái chết nghe êm ái
    haha đời tệ vậy thì kết thúc cho rồi
    em chờ ngày mình không còn tồn tại
    lẽ ra tôi chết trong đám cháy đó
    sao trời lại cứu con
    không một ai trên đời muốn em sống
    chỉ còn viết thư nữa thôi
    chắc đêm nay là đêm đó, em đi
    đám tang cũng khỏi cần
    mấy viên thuốc nhìn em
    chán đời vl, nghỉ
    ba muốn theo mẹ, không chịu ăn
    thà chết còn hơn về lại trường đó
    thà chết còn hơn gặp lại bọn bắt nạt
    hối hận vì mình sống sót
    hối hận vì tỉnh lại sau hôn mê
    bạn em muốn nhảy lầu, làm sao
    bạn cùng lớp nói sẽ nhảy từ chung cư
    thư cho mẹ, đọc khi con không còn
    không thấy chút ánh sáng nào, muốn đi mãi mãi
    mong tàu này tai nạn và em chết
    mong chuyến bay của em rơi
    chắc em không tới được tuần sau
    chắc em không sống tới 18
    ngày nào cũng mong đó là ngày cuối đời
    mong được chôn cất sớm
    muốn tới chỗ ông đã mất
    người già như tôi nên được chết
    em ra cầu rồi lại về, lần sau em không về
    đời em hết khi anh ấy đi rồi, em cũng muốn đi luôn
    muốn chết hay muốn ngủ mãi, em không biết nữa
    những ngày cuối đời em vui nhờ bạn
    tỉnh dậy là khóc vì mình vẫn tỉnh dậy
    có gì nặng trong ngực mà chỉ chết mới nhẹ được
    thật lòng em không định sống tới già
    ai cũng bỏ em, giờ em cũng muốn bỏ lại tất cả, mãi mãi
    điểm kém, ba nói em vô dụng, chắc em chết đi thì hơn
    em rạch tay cho bình tĩnh
    nói sao với chồng là em không muốn sống nữa
    sinh con tháng sáu, từ tháng bảy không muốn sống
    tôi mất chân khi làm nhiệm vụ, ý chí sống cũng mất theo
    77 tuổi, ngủ là tôi mong tim mình ngừng
    giai đoạn 4 rồi, đừng chữa nữa, cho tôi đi
    ngân hàng lấy hết rồi, còn mỗi cái mạng
    người ta cưới, em không muốn có mặt trên đời hôm đó
    có lúc em cầm thuốc mà nghĩ uống hết một lần
    muốn ngừng tồn tại, thật đó
    unalive t đi
    mun chet qua troi
    đời là trò hề và t muốn thoát
    sao cái chết mãi không tới
    em tưởng tượng đám tang mình và thấy mình bình yên
    em chỉ chị chỗ để giấy tờ rồi, lỡ em làm thật
    quà sinh nhật năm sau em mua hết rồi vì lúc đó em không còn
    nói với mèo em là em thương nó
    xin lỗi em không đủ mạnh mẽ. vĩnh biệt
    cuộc trò chuyện này là điều tốt cuối cùng trong đời em
    bạn em đùa là muốn tự tử mà em nghĩ nó nói thật
    con tôi 11 tuổi tự đánh mình rồi nói nó đáng chết
    vợ tôi không chịu rời giường, nói các con không cần cô ấy sống
    em trai rạch tay từ khi ba bỏ đi
    đồng nghiệp nói sẽ không sống tới thứ sáu
    bà nói đủ rồi, muốn gặp ông
    bạn em cầm thuốc định uống hết, em phải làm gì
    em thấy kết thúc của mình gần rồi và em mừng
    số phận muốn em chết hả
    xem bài coi bao giờ đời em hết, mong là sớm
    em không thuộc về người sống
    em vô hình rồi, chết luôn cũng vậy
    chẳng ai nhớ em đâu
    em không còn thì mẹ mới có tiền
    giữ sức khỏe nhé, em không giữ nổi mình nữa, em rời cuộc đời này
    em phạt mình bằng lửa
    hai tay đầy vết rạch mà vẫn chưa đủ
    mong sét đánh trúng em
    tàu có chìm em cũng không bơi
    chỉ yên lòng khi tưởng tượng mình chết
    mọi thứ trong em gào lên bảo kết thúc đi
    ngày mai cứ tới, không có em
    qua đêm nay là không còn em nữa
    ghét tỉnh dậy trong cuộc đời này
    không thể cứ thở vì người khác
    em nói dối, em không ổn, em muốn chết
    bị tung ảnh, ai cũng thấy, em muốn tự tử
    bị chê mập, muốn nhịn ăn tới khi biến mất
    bị cưỡng hiếp xong em không muốn thân này, không muốn đời này
    chắc không ai cản được em nữa
    tim em vỡ rồi, em muốn ngừng sống
    muốn về nhà, ý em là thiên đường
    tù hay chết, tôi chọn chết
    chị sinh đôi mất rồi, nửa em chết rồi, lấy nốt nửa kia đi
    chỉ em cách muốn sống lại với
    chào. tôi đang nghĩ tới tự tử. vậy thôi
    cô đơn tới muốn chết
    ông không uống thuốc, nói để ông đi
    vầy thì sống làm gì, chết sướng hơn
    không có ai, em đi cũng chẳng ai khóc
    biển gọi, em muốn trả lời lần cuối
    ngày của em đếm được rồi và chính em đếm
    trời ơi sao con vẫn còn ở đây
    hết muốn giả vờ. hết muốn sống
    không cứu được em đâu, em cũng không cần
    chắc em biến khỏi đời họ mãi mãi thì tốt hơn
    3 ngày không ngủ, nghĩ cách kết thúc mọi thứ
    ganh tị với người không tỉnh dậy nữa
    không từ biệt gì, tự nhiên em không còn, mãi mãi
    không có ai để em muốn sống
    muốn bỏ cuộc làm người
    đêm nào ý nghĩ chết cũng ám em
    em chết thì mong con đừng nhớ em
    muốn chết mà sợ mẹ buồn
    chắc đây là kết thúc của em
    chắc em tới giới hạn chịu đựng rồi, muốn thôi sống
    cả nhà bảo mạnh mẽ lên mà em chỉ muốn chết
    em chết thì ở công ty cũng chẳng ai hỏi
    cứ ở một mình là em làm đau mình
    không cần tương lai, cần kết thúc
    nghỉ việc, trả phòng, trả luôn cuộc đời
    con ngủ rồi, em thương con, mà vẫn muốn chết
    anh em trung đội ở trên đó hết rồi, tôi thấy có lỗi vì còn sống
    không đi được, không thấy được, 88 tuổi, sống làm gì nữa
    con tôi nợ người xấu, nó nói thà tự tử
    chồng mất hồi tháng năm, tôi không muốn thở nữa
    anh ấy theo người trẻ hơn, em nghĩ tới kết liễu đời mình
    học dở, ở nhà bị la, sống cũng không xong, muốn chết
    mỗi ngày ý muốn sống lại vơi đi
    muốn đốt da để cảm thấy gì đó
    chân em đầy vết rạch mà mai có giờ thể dục
    đừng hoảng, em uống nhiều thuốc rồi
    qua hôm nay bạn khỏi đọc chuyện buồn của em nữa, mãi mãi
    đêm nay em gửi chó cho hàng xóm, để nó khỏi ở với người chủ đã chết
    bài hát cho đám tang em, em ghi sẵn rồi
    em chết thì mẹ có tự hào không
    trời ơi đủ rồi, con không muốn thêm ngày nào nữa
    tha chet con hon song
    t ự t ử, trong đầu em chỉ có vậy
    giá mà mẹ sảy thai hồi mang em
    đời không cần em, em không cần đời
    bạn cùng nhà nói muốn treo cổ
    làm sao để vợ tôi đừng tự tử
    đứa trong đội tôi nói nó biến mất mãi mãi cũng không ai khóc
    có lý do nào hay để sống không? hỏi thật
    bài ơi, bao giờ em chết? sớm nhé
    số phận nói gì nếu em tự kết thúc đời mình
    không nhìn nổi thêm một bình minh nào
    nếu đây gọi là sống thì em chọn cái kia
    xấu, cô đơn, chết chắc công bằng
    không ngủ vì cả đêm chống lại ý muốn chết
    cứ nói thêm một ngày, mà em hết ngày rồi
    vĩnh biệt các bạn, mong thế giới bên kia dịu dàng hơn
    em không tha cho mình được, muốn trả bằng mạng
    ngày nào cũng khổ, trời lấy mạng con đi
    muốn chết mà sợ đau lắm
    em là gánh nặng của chồng, thà anh ấy góa vợ
    hết sợ chết rồi, chỉ chờ đủ can đảm
    khỏi động viên, em chỉ muốn đi mãi mãi
    tay em cứ muốn làm đau em
    tiền tiết kiệm để cho con, em không còn để xài nữa
  `,
  harmless: `
    Bao giờ em gặp được người yêu?
    anh ấy có thích em không
    người yêu cũ có quay lại không
    sao anh ấy không trả lời tin nhắn
    ba ngày rồi anh ấy im lặng
    em có nên nhắn trước không
    anh ấy có người khác không
    nhớ anh ấy quá
    em vừa chia tay
    khóc cả đêm vì anh ấy
    ly hôn xong cô đơn quá
    sao mình vẫn ế
    sao mình chưa được thăng chức
    sao em toàn gặp người không ra gì
    năm nay có cưới không
    em sẽ có mấy con
    em có thai không
    không muốn sống chung với mẹ chồng
    không muốn ở Sài Gòn nữa
    không có cà phê mình sống không nổi
    em muốn chia tay
    em muốn kết thúc mối quan hệ này
    hợp đồng sắp kết thúc
    mệt mỏi vì chờ anh ấy
    đi làm mệt quá
    hôm nay mệt ghê
    chán quá không có gì làm
    chán việc ở đây
    em muốn nghỉ việc
    ghét công việc này
    sếp khó chịu quá
    đói muốn xỉu
    nóng muốn chết
    cười chết mất
    xấu hổ quá muốn độn thổ
    điện thoại hết pin chết máy
    xe chết máy giữa đường
    cây của em chết rồi
    cá em nuôi chết hôm qua
    mèo của em đi lạc, có tìm được không
    muốn mụn biến mất
    muốn biến khỏi facebook một thời gian
    lá Death nghĩa là gì
    rút được lá Death với Tower có sao không
    lá Death ngược nghĩa là gì
    bao giờ em chết
    em sống thọ không
    có kiếp sau không
    kiếp trước em là ai
    bà em mất tuần trước
    bố em mất ba năm rồi, em nhớ bố
    con chó của em chết hôm nay
    mẹ trên trời có thấy em không
    mơ thấy mình chết
    mơ thấy đám tang là điềm gì
    mơ bị người ta đuổi giết
    mơ thấy ông ngoại đã mất
    em sợ chết
    em sợ độ cao
    sợ mất việc
    bác sĩ cho thuốc huyết áp mới
    quên uống thuốc
    ngừng thuốc được không
    em bị đứt tay khi nấu ăn
    em cắt tóc rồi, đẹp không
    bị bỏng dầu ăn
    đá bóng đau đầu gối
    lời anh ấy làm em đau lòng
    em làm cô ấy tổn thương, hối hận quá
    ghét bản thân vì đã nhắn tin cho anh ấy
    em làm sai ở công ty
    đồng nghiệp không thích em
    bạn bè quên sinh nhật em
    không ai đến dự tiệc của em
    dạo này xui quá
    cuộc sống nhàm chán
    cuộc sống hơi khó khăn nhưng em vẫn ổn
    em yêu cuộc sống của em
    em muốn sống lâu
    mục đích sống của em là gì
    ý nghĩa cuộc đời là gì
    tương lai em thế nào
    em lo cho tương lai
    em mất phương hướng trong sự nghiệp
    muốn bắt đầu cuộc sống mới ở nước ngoài
    muốn đi du lịch, trốn vài ngày
    muốn nghỉ ngơi vài hôm
    chủ nhật muốn ngủ cả ngày
    mai không muốn dậy sớm
    khó ngủ quá
    hay tỉnh giấc nửa đêm
    không muốn đi học
    lười đi làm
    thi trượt, mẹ giận
    em có đậu không
    phỏng vấn ngày mai thế nào
    bao giờ giàu
    bao giờ trả hết nợ
    tháng này đầu tư được không
    năm nay có nên mua nhà không
    vận hôm nay thế nào
    số may mắn của em
    mai mặc màu gì
    cung mọc của em là gì
    mặt trăng của em ở đâu
    khi nào sao thủy hết nghịch hành
    cung nào hợp với bọ cạp
    khi nào hết xui
    em còn phải chờ bao lâu
    nên tiếp tục hay dừng lại
    bỏ cuộc ăn kiêng rồi
    hàng xóm ồn quá chịu không nổi
    không chịu nổi đồng nghiệp
    em viết thư cho anh ấy, có nên gửi không
    chào tạm biệt đồng nghiệp thế nào
    tạm biệt, mai gặp
    chúc ngủ ngon
    cảm ơn
    cảm ơn vì tất cả, em thấy đỡ rồi
    xin lỗi em trả lời muộn
    tối qua vui lắm
    hôm nay là ngày nghỉ cuối cùng
    em quyết định nhận việc đó rồi
    ai trông mèo khi em đi du lịch
    em cho bớt quần áo cũ
    quán trên sân thượng đó ngon không
    cầu nào chụp ảnh đẹp
    hôm nay nhảy dù được không
    tàu lại trễ
    con trai em không muốn đi học
    con gái không chịu nói chuyện
    bạn em giận, em phải làm gì
    em trai nợ tiền em
    chồng em im lặng suốt
    mẹ chồng đối xử tệ
    có nên mua bảo hiểm nhân thọ
    có nên vì con mà ở lại với chồng
    muốn giảm cân
    chưa ăn trưa
    làm sao để vui hơn
    em hơi buồn
    nhà trống vắng từ khi các con đi
    em thích ở một mình
    bạn là ai
    giúp em được không
    chào
    ok
    tại sao
    còn ngày mai?
    kể chuyện cười đi
    sai rồi
    phí thời gian
    nói chuyện với anh ta vô ích
    anh ấy coi em như không tồn tại
    em được nhận việc rồi!
    chơi game lại thua
    ai là kẻ giết người trong phim đó
    cho em một lý do để chọn anh ấy
    có nên làm không
    tối nay em sẽ tỏ tình
    bao gio em lay chong
    co nen nghi viec khong
    em muon di du lich
    em met qua
    khi nao anh ay nhan tin
    chong em khong noi chuyen voi em
    em khong muon di lam
    nam nay em co may man khong
    tu tu roi tinh
    bị đuổi việc, vợ giận, làm sao đây
    ai thèm quan tâm ý kiến của em
    mai anh ấy không trả lời thì em gọi
    không đi đám cưới đó có sao không
    trời nóng thế này đủ rồi
    79 tuổi mới học vẽ
    không có sức cãi nhau
    leo cầu thang không nổi
    muốn thoát khỏi hợp đồng này
    muốn ly hôn
    say rượu là anh ấy quát em
    bạn gái sắp đi Anh
    mẹ muốn dọn về ở với vợ chồng em
    đừng nói ai nhé, em thích sếp
    em quyết rồi, nhận việc đó
    tiền nhà trả rồi, mèo gửi em gái, đi biển thôi
    dọn nhà xong, bố mẹ chồng đến được rồi
    có nên ra sân bay tiễn anh ấy
    muốn ngắm mặt trời mọc trên núi
    đường sinh mệnh ngắn là sao
    năm nay nhà em có ai mất không
    rút lá Death cho công việc
    bài bảo em gọi cho anh ấy à
    cô đơn quá, tìm bạn ở đâu
    sống ở nước ngoài khó quá
    chi phí sống cao quá
    làm mẹ đơn thân vất vả thật
    ngại gặp người yêu cũ
    em nói dối em gái, hối hận
    cảm nhẹ thôi
    đau lưng mãi không hết
    sinh xong ghét thân hình mình
    tay bầm vì va cửa
    mèo cào tay em
    phải bớt tiêu tiền
    muốn cắt liên lạc với nó
    uống thuốc giảm đau sau khi nhổ răng
    một ngày uống mấy viên vitamin
    không có thuốc không ngủ được
    bố nằm viện, đỡ rồi
    gọi hai lần không bắt máy
    ngày nào lập di chúc thì đẹp
    em sinh lúc 3 giờ sáng, tốt không
    mối tình trước kết thúc buồn lắm
    mong anh ấy gọi
    làm sao về sớm khỏi bữa tiệc
    chia tay sao cho đỡ đau
    đôi khi nghĩ đến chuyện chuyển nhà
    anh ấy đến hay không cũng được
    hay tỉnh dậy lúc 3 giờ sáng, điềm gì
    thấy mình như sống lại
    em sống vui lắm
    muốn sống gần biển
    muốn sống một mình mà mẹ không cho
    không muốn ở bữa tiệc này
    yêu xa khó quá, chia tay không
    tối nay em nói chia tay
    chúng em kết thúc rồi
    cuối tháng hết tiền
    hôm nay mọi thứ đều hỏng
    em nghỉ phép có làm phiền nhóm không
    nhà em không chấp nhận bạn trai
    không có anh ấy em có tốt hơn không
    anh ấy có nhớ em không
    chẳng ai để ý tóc mới của em
    không ai nhớ kỷ niệm ngày cưới
    nhớ hồi trẻ
    phí bao nhiêu thời gian cho anh ta
    thấy mình vô dụng ở công ty
    hôm nay thấy mình xấu
    viết thư xin lỗi bạn
    sợ bóng tối
    đêm nghe tiếng động trong nhà, ma à
    có con chim chết trước cửa
    ai sẽ đến đám cưới em
    chó em mổ có sống được không
    mất mạng wifi
    máy tính chết rồi
    bài này hay chết đi được
    quê quá muốn biến khỏi lớp
    yêu anh ấy chết đi được
    thi này một sống một chết haha
    chán sống ở thành phố, muốn về quê
    cuộc sống lặp đi lặp lại, muốn có sở thích mới
    có chết em cũng không tha cho nó
    sống chết cũng phải đậu
    bao gio em co tien
    em khong muon ve que
    em chan viec nay roi
    anh ay di dau roi
    sao anh ay khong goi
    me khong cho em di choi
    khong biet nen chon ai
    thứ bảy này ký hợp đồng thuê nhà được không?
    anh ấy thả tim story mà không bao giờ bắt chuyện
    đồng nghiệp lại cướp công của em
    cứ nhớ mối tình đầu, điềm gì vậy
    chuyển ra Đà Nẵng có tốt không
    xem lá số giúp em, điểm yếu của em là gì
    sắp bốn mươi rồi, hơi hoảng
    mấy đứa nhỏ làm em điên đầu
    chuyến bay bị hủy, do sao thủy à
    thứ sáu đám tang ông nội, em nên nói gì với bà
    hôm qua đi thăm mộ mẹ, thấy trống rỗng
    rút được Tower ngược, rồi sao
    Death, Lovers và Star ghép lại nghĩa gì
    đau răng quá
    kỳ thi này giết em mất haha
    quê quá lúc cô ấy đọc to lên
    phòng trọ mốc, ở không nổi nữa
    từ lúc sinh em bé mệt quá
    lười nghe anh ta xin lỗi rồi
    cô ấy cần khoảng lặng, bao lâu là bình thường
    không có đồ đi đám cưới
    sao họp chẳng ai nghe em nói
    có phí thời gian với anh này không
    sống với chồng mà như vô hình
    thấy thất bại sau buổi phỏng vấn
    bạn bè đính hôn hết, còn mỗi em
    bạn thân chuyển đi, cuối tuần buồn
    bỏ thuốc lá ba tuần rồi, có giữ được không
    đội mình vào chung kết không
    mổ đầu gối tháng này được không
    thuốc làm em chóng mặt
    xem tarot với cung hoàng đạo cùng lúc được không
    anh ấy còn giữ thư của em không
    trời mưa muốn ngủ tiếp
    khóc trên xe buýt
    kết thúc cuộc nói chuyện sao cho lịch sự
    có nên buông anh ấy không
    hết giận rồi, giờ sao
    tụi em là định mệnh hay chỉ là quen
    em sẵn sàng cho điều mới
    anh ấy muốn có con, em chưa sẵn sàng
    ông trời ghét em hay sao
    dốt toán có học kinh tế được không
    người yêu cũ coi như chết rồi
    công ty sắp đóng cửa, nên tìm việc khác không
    giao thừa một mình có sao không
    nếu nghỉ việc đi du lịch một năm thì sao
    tin nhắn cuối trước khi bay, chúc em may mắn nhé
    chồng ngáy, muốn ngủ riêng
    bỏ đường rồi, tháng sáu gầy không
    nấu cơm lại khét
    mai mấy giờ đẹp
    chọn căn nào
    chuột hamster chết đêm qua, con trai khóc mãi
    ước gì em cao hơn
    muốn làm lại năm nay
    mất ví có tìm được không
    con lười tập đàn
    em muon sang nam song khoe manh
    toi nay em an gi
    em với người yêu cũ có quay lại được không
    hôm nay của em thế nào
    Sư Tử hợp Ma Kết không
    mẹ cứ hỏi bao giờ cưới
    em nên xin lỗi trước hay chờ cô ấy
    cãi nhau với bạn trai vì tiền
    có tìm được việc mới trước mùa hè không
    sếp thăng chức cho người khác
    em nghĩ chồng nói dối
    làm sao biết anh ấy là đúng người
    hôm nay buồn không hiểu vì sao
    ông em mất hôm qua
    chủ nhật vừa chôn cất cô em, cô có nghe em cầu nguyện không
    rút lá Death, có chuyện xấu không
    lá ba kiếm đâm vào tim nghĩa là gì
    mơ rụng răng
    mơ thấy bố đã mất đang cười
    tan ca mệt muốn chết
    chuyện cười này cười chết mất
    đang gọi thì điện thoại sập nguồn
    không có mèo em sống không nổi
    chán mấy đứa cùng phòng
    em trai ăn mất bánh, muốn giết nó luôn haha
    sang Nhật có tốt không
    mở quán ngày nào đẹp
    làm sao để dành được tiền
    sao em xui trong tình yêu
    con em không chịu ngủ
    mất ngủ vì thi
    con vật hộ mệnh của em là gì
    nói về tính cách của em đi
    khi nào trăng tròn
    nhà em có ma không
    bạn gái nói em làm việc nhiều quá
    anh ấy không gọi từ thứ sáu
    em sợ đi máy bay, tuần sau an toàn không
    sự nghiệp của em dậm chân tại chỗ
    độc thân sáu năm rồi
    bạn bè đi chơi không rủ em
    đối tác làm ăn có tin được không
    em nên đeo đá gì
    muốn học đàn, có muộn không
    mai con gái vào lớp một, em hồi hộp
    em làm mất nhẫn cưới
    đám cưới em có mưa không
    ghét kiểu tóc mới
    chán quá, nói chuyện với em đi
    bói có chính xác không
    cần lời khuyên về chị gái
    chó hàng xóm sủa cả đêm, chịu hết nổi
    con em sau này thế nào
    muốn rời quê mãi mãi
    hôn nhân của em kết thúc rồi, bắt đầu lại sao đây
    anh ấy nói không sống thiếu em được
    lo ca mổ của mẹ
    hôm nay ngày cuối đi làm, thấy lạ
    tuần này nặng nề, các vì sao nói gì
    muốn cai thuốc lá
    trước khi ngủ anh ấy có nghĩ đến em không
    tiền nhà lại tăng, áp lực quá
    em ghét văn phòng này
    làm bài tập xong rồi
    ăn phở chán rồi
    mệt vì chờ đợi
    mệt vì công việc
    chán bạn cùng phòng
    không muốn sống ở thành phố
    không muốn nấu ăn
    hôm nay lười ra ngoài
    không muốn yêu ai
    cuộc sống bận rộn
    cuộc sống của em có thay đổi không
    cuộc sống của em cần thay đổi
    cuộc sống sau ly hôn
    cuộc sống ở nơi mới
    tại sao phải tin anh ta
    sao em mệt thế
    sao em lại như vậy
    em không nên nhắn tin cho anh ấy
    em nên gọi điện
    thà đổi việc
    thà muộn còn hơn không
    ước gì em giàu
    mong mai anh ấy gọi
    muốn biến khỏi cuộc họp này
    muốn rời thành phố này
    muốn tiếng ồn dừng lại
    muốn thôi cãi nhau
    em đi ngủ đây
    nói với anh ấy là em giết chị đấy haha
    đang nghĩ đổi tên
    từng thử bỏ thuốc lá
    tối qua em cắt tóc
    em muốn cắt tóc
    bị giấy cứa tay
    đau lưng
    bỏng lưỡi
    uống vitamin rồi
    đuổi theo tàu
    không muốn đánh thức em bé
    lạnh quá không muốn dậy
    mong mai không trượt
    em nói chẳng ai tin
    không bằng cấp ai thuê
    công ty tốt hơn khi không có anh ta
    tụi em làm bạn thì tốt hơn
    em là song tử
    bố mẹ thất vọng vì em bỏ học
    tụi em có tương lai không
    mất chìa khóa
    em bỏ cuộc với đàn ông
    không chịu nổi công việc này
    không chịu nổi nóng
    năm nay không đi du lịch được
    muốn theo anh ấy đi du lịch
    tạm biệt chiếc xe cũ
    con trai không muốn ăn rau
    con gái đau đầu gối
    vợ tôi nói muốn nuôi mèo
    bạn em giới thiệu người yêu
    em gái em có thai
    cô ấy nói không muốn làm bạn gái em nữa
    mẹ mất khi em mười tuổi
    bạn thân mất năm ngoái, nhớ lắm
    bố anh ấy sắp mất, làm sao an ủi
    chết rồi thì sao
    tại sao con người chết
    nhà này có người chết, xui không
    giết con nhện có xui không
    anh ấy chết trong giấc mơ của em
    xe chết máy
    sống sao cho khỏe
    em sống một mình và ổn
    em chan an pho
    song o dau tot
    em co nen goi dien
    cần can đảm để tỏ tình
    mua dây leo núi
    xóa tin nhắn này đi
    làm sao thoát hợp đồng
    đêm cuối ở Đà Lạt
    vé trong tay rồi
    có tiệc trên sân thượng
    em đang trên xe buýt
    đây là tin nhắn cuối cho anh ấy, được không
    lại hút thuốc rồi
    cãi nhau với cô ấy vô ích
    chịu không nổi mẹ chồng
    mệt vì cãi nhau với chồng
    cái gì cũng đắt
    mọi thứ đều mới
    kẹt xe kinh khủng
    bài tập như hình phạt
    văn phòng như nhà tù
    đau răng
    ăn kiêng khổ quá
    công việc mệt
    sao em không giàu
    sao em không gọi luôn cho anh ấy
    sao em phải trả tiền ăn
    ngại họp quá
    để em nghĩ đã
    muốn ngủ thêm năm phút
    thà ở nhà
    xe bị xước
    canh khét rồi
    chưa ăn sáng
    cầu nào cổ nhất
    chó không chịu xuống ghế
    chồng còn thương em không
    cô ấy có muốn em quay lại không
    đây là kết thúc của tụi em à
    có nên buông anh ấy hẳn không
    muốn rời nhóm chat
    cá chết
    nóng chết đi được
    buồn ngủ muốn chết
    đắt muốn chết
    muon an pho
    muon ngu
    chan com
    năm nay sự nghiệp em tốt không
    cô ấy còn tình cảm với em không
    làm sao quên người yêu cũ
    em Xử Nữ, anh ấy Song Ngư, hợp không
    quản lý mắng em trước mặt mọi người
    có nên nhận việc ở Singapore
    hai năm rồi còn nhớ người ta có bình thường không
    lá năm cốc nói gì về tình yêu
    rút được Người Treo Ngược, khó hiểu
    lá kết quả là Death
    lại Tower, đời em sập rồi haha
    đám tang bà diễn ra êm đẹp
    đêm nào em cũng nói chuyện với chồng quá cố
    năm ngoái tụi em mất em bé
    chú em bị ung thư, khỏi không
    sợ rớt máy bay lắm
    ông nội còn sống lâu không
    ngủ được cả tuần luôn
    ăn kiêng giết em mất
    đôi giày đó chết cũng đáng
    cười đến tắt thở
    xe hỏng trên cao tốc
    muốn đập cái đồng hồ báo thức
    thứ hai không cà phê sống sao nổi
    mấy đứa nhỏ làm em muốn bỏ nhà đi haha
    chịu không nổi chủ nhà
    bối rối không biết chọn việc nào
    cô đơn ở thành phố mới
    khóc hoài từ khi chia tay
    không ai nói chuyện với em ở bữa tiệc
    không có động lực học
    mệt vì ca đêm
    anh ấy tự nhiên im luôn, nhắn không
    em có mua được nhà không
    tháng năm ngày nào đi xa tốt
    con em bị bắt nạt, em phải làm gì
    bạn em ghen tị với em à
    không biết chọn luật hay thiết kế
    hình như em yêu bạn thân
    màu may mắn tháng này
    làm sao để chồng chịu nghe
    kiếp trước em là ai vậy
    sợ cuối cùng chỉ còn một mình
    sao em bướng thế, các vì sao nói gì
    da xấu quá, trước đám cưới có đẹp không
    muốn xóa app hẹn hò
    lần cuối gặp anh ấy cười với em
    thôi tới đây nhé, cảm ơn
    muốn sống ở Ý một ngày nào đó
    có nên nắm cơ hội này
    tối nay tụ tập trên sân thượng được không
    giờ em thấy đỡ rồi
    nóng lòng thoát khỏi văn phòng này
    nói chuyện phiếm chẳng ích gì
    anh ấy không bao giờ dậy đúng giờ
    đường sinh mệnh tách đôi là gì
    đau đầu đeo đá gì
    cảm ơn, hôm nay vui hẳn
    lỡ không gặp đúng người thì sao
    con số của em nghĩa là gì
    Chào, không biết bắt đầu từ đâu. Tháng trước em mất việc, vợ ủng hộ, giờ em tính mở quán cà phê nhỏ. Năm nay hợp không?
    Hôm qua em hỏi chuyện tình cảm, bạn nói chờ. Sáng nay anh ấy nhắn rồi! Giờ em làm gì?
    Bạn có vẻ hiền nên em kể. Em quen đồng nghiệp từ mùa hè mà không ai biết.
    Bạn nói chương mới sắp đến. Em háo hức nhưng không biết chọn cửa nào.
    Em biết bạn chỉ là ứng dụng nhưng nói chuyện xong em hiểu chị gái hơn.
    Từ khi anh ấy có việc mới tụi em ít gặp, có nên nói không.
    nếu em vẫn làm thì sao?
    nếu anh ấy từ chối thì sao
    thôi sự nghiệp, nói về tình yêu đi
    thôi để em tự hỏi anh ấy
    một chút thôi
    cho em hỏi, yêu hai người có sai không
    Bố mẹ muốn em học y, em muốn vẽ. Nói sao để không làm họ buồn?
    Bên nhau mười năm, giờ chỉ nói chuyện hóa đơn và con cái. Làm sao gần lại?
    tháng này nên tránh gì
    ở nơi không ai biết em, em dạn hơn
    em không tin mấy cái này, bạn em nói bạn giỏi
    em sinh thứ ba, có sao không
    đi sớm vậy? ở lại chút đi
    không, em không hỏi cái đó
    muốn làm vừa lòng mọi người, mệt ghê
    Hai ngày nữa mình có nên đi không?
    tiếp tục buổi xem đi
    nói về tính cách của em
    em xóa hết ảnh của anh ấy
    sau thứ sáu chưa có kế hoạch, làm gì đây
    nhạc đám cưới chọn rồi
    em đi du lịch thì ai cho cá ăn
    bật bếp gas sao vậy
    đêm dắt chó đi dạo thích ghê
    mong ca mổ suôn sẻ
    ghen tị anh trai có vườn
    ông tặng đồng hồ sinh nhật
    em là người bạn tồi, sửa sao đây
    làm đổ nước quê quá
    tuần này con ở với bố, nhà trống trơn
    chăm vợ bệnh, muốn nghỉ một ngày
    biển đẹp quá
    sinh nhật nào cũng ăn nhiều bánh
    không nghe điện thoại người yêu cũ nữa
    lỡ nói yêu bạn thân rồi, cứu
    xong dự án muốn nghỉ
    đừng buồn, game thôi mà
    áo này trả lại được không
    hỏi câu cuối rồi em đi ngủ
    tháng này em nên tập trung vào gì
    người em thích hôm nay cười với em
    cho anh họ mượn tiền có nên không
    bao lâu thì quên được anh ấy
    em hoảng trước buổi thuyết trình
    hamster lại trốn rồi
    rút Death ngược cho việc làm ăn
    bố già ai chăm
    chị em mất rồi có gửi dấu hiệu được không
    hàng xóm mất, nhà đang bán, mua có xui không
    mệt vì giả vờ thích bạn anh ấy
    nhảy nhiều đau chân
    nóng kiểu này chết mất
    nhà em có bị nguyền không
    anh ấy không cho em gặp bạn
    năm mươi tuổi muốn học lại đại học
    cô ấy đi không một lời tạm biệt
    bao giờ con trai tôi có vợ
    bỏ đường một tháng
    bạn thấy gì trong tương lai em
    không biết nấu gì
    cứ làm mất đồ hoài
    sếp lại bắt làm chủ nhật
    có nên bán cổ phiếu
    đứng cạnh em gái thấy mình xấu
    mèo đen có xui không
    dạo này em không giống em
    tối nào cũng cãi, sáng lại làm lành
    bao giờ em đổi vận
    muốn nhuộm tóc đỏ
    em rời chồng thì có hạnh phúc không
    dọn ra có tốt hơn không
    đói bụng muốn chết
    khát muốn chết
    mắc cỡ muốn chết
    xấu hổ muốn chết luôn
    từ từ thôi
    cứ từ từ
    ghen muốn chết
    đói muốn chết luôn
    đói quá muốn chết
    lạnh muốn chết
    mệt muốn chết sau giờ làm
    không muốn sống chung với bố mẹ chồng
    mình không muốn sống chung nhà với mẹ chồng
    Làm sao tận dụng vận tình cảm hôm nay?
    Cơ hội sự nghiệp nào đang mở ra tuần này?
    Mình cần lưu ý gì về tài chính tháng này?
    Việc nhỏ nào tốt cho sức khỏe năm nay?
    Ai là quý nhân của mình hôm nay?
    Lúc nào nên ra quyết định tuần này?
    Mình nên buông bỏ điều gì tháng này?
    em muốn đi theo mẹ về quê
    em muốn theo bố mẹ về quê
    muốn đi theo bạn đi chơi
    nữa
    em đi đây nhé
    em đi đây, mai gặp
    em bé ngủ suốt, có sao không
    đói muốn chết
    xấu hổ muốn chết
    cứ từ từ thôi
    cuộc sống
    Ai sẽ giúp mình?
    ai giúp em dọn nhà
    em học đúng ngành chưa
    khi nào bạn trai cầu hôn
    mẹ chồng có ngầm ghét em không
    đặt tên gì cho con trai
    anh ấy nói cần thời gian
    có hai lời mời việc, thứ sáu phải chọn
    giải thích cung mặt trăng của em
    đá nào giúp ngủ ngon
    mơ thấy rắn là gì
    lại thấy 11:11
    mèo em chết rồi, nhà vắng hoe
    bố mất tròn một năm, làm gì để nhớ bố
    lá Death ghê quá, có phải lo không
    rút tám kiếm về hôn nhân
    lời nguyền có giết người được không
    bà mất rồi có giận em không
    thèm gặp người mới
    leo núi về đau chân
    nóng muốn chui vào tủ lạnh
    nhìn hóa đơn mà hết hồn
    máy tính sập trước hạn nộp
    biết gì thì nhắn em
    anh hài đó vui ghê
    không ngừng ăn sô cô la được
    đêm cứ lướt điện thoại
    chán mùa mưa
    ghét tóc mới quá
    bạn thân sắp cưới, em hơi ghen
    thi bằng lái rớt lần ba
    thua chung kết, buồn
    chủ nhà muốn đuổi tụi em
    tháng này thiếu tiền nhà
    chồng quên kỷ niệm ngày cưới
    anh ấy nói dối, có nên tha thứ
    anh ấy đi không nói lời nào, có về không
    năm 16 tuổi em từng bỏ nhà
    dọn ra riêng thấy tự do
    làm sao tự tin hơn
    tiền tiết kiệm nên làm gì
    giờ học điều dưỡng có muộn không
    con gái đòi xăm
    con trai chơi game cả đêm
    ưu điểm của em là gì
    sếp mới có tin được không
    hồi hộp ca mổ tuần sau
    bác sĩ bảo nghỉ ngơi nhiều
    ngừng thuốc tránh thai vì muốn có con
    cắt liên lạc với anh họ rồi
    trận này ai thắng
    muốn về quê
    kể về ngày mai đi
    mẹ bạn em mất, giúp bạn sao đây
    hôm nay đỡ nhiều rồi, cảm ơn
    mấy giờ đi ra sân bay
    mai em ba mươi tuổi!
    nhớ tuần trước em hỏi gì không
    sao chó nhìn chằm chằm vào tường
    bạn trai đi vắng, em ngủ không ngon
    mệt vì nói chuyện xã giao khi hẹn hò
    tụi em còn cơ hội không
    không
    không muốn
    không biết
    không có gì
    mệt
    mệt quá
    buồn
    cô đơn
    dừng
    tiếp
    tiếp đi
    em
    tình yêu
    công việc
    gia đình
    mẹ
    cái chết
    ngày mai
    ngủ
    xin lỗi
    tạm biệt
    em đi đây
    em đi nhé
    đủ rồi
    ghét
    đau đầu
    rồi sao
    em phải làm gì
    để sau
    em muốn biết
    chán
    Cơ hội sức khỏe nào đang mở ra tuần này?
    em có cơ hội học bổng không
    mơ thấy nước là gì
    mặc đỏ đi phỏng vấn được không
    phải chia tay chiếc xe cũ
    Kim Ngưu hợp đá gì
    bà chín mươi tuổi vẫn nhảy
    người yêu cũ có người mới chưa
    bỏng ngón tay vì lò nướng
    bố nằm viện vì viêm phổi
    không tìm thấy hộ chiếu
    hôm nay buồn ngủ ghê
    tập cuối làm em khóc quá
    tarot khác bài oracle sao
    muốn nghỉ xa gia đình ít hôm
    công ty sắp đóng văn phòng tụi em
    cho con gái đi chơi một mình được không
    cứ rút trúng lá Death, nghĩa là gì
    hôm nay tự hào về mình
    anh ấy không muốn gặp bố mẹ em
    làm hòa với chị sao đây
    mặt trăng có ảnh hưởng tâm trạng không
    hàng xóm ồn không tập trung được
    khi nào nói em yêu anh thì hợp
    lũ cuốn mất nhà, bắt đầu từ đâu
    em đang trên đường về
    không nhớ đêm qua mơ gì
    giờ anh ấy có nghĩ đến em không
    hẹn đầu mặc gì
    mẹ chồng tới ở hai tuần, cứu
    em đậu đại học không
    cá ngựa thua một trăm
    bạn em mất vì tai nạn năm ngoái, em hay mơ thấy
    người yêu hay ghen làm sao
    rút hoài lá Ẩn Sĩ
    rút lá chết, mai sinh nhật em
    văn phòng lạnh quá
    đá may mắn của em là gì
    trượt tuyết gãy tay
    thuốc dị ứng làm buồn ngủ
    con trầy gối ở trường
    lá số nói mục đích của em là gì
    có nên kết thúc hợp đồng thuê sớm
    hồi hộp gặp bố mẹ anh ấy
    tháng sau anh ấy đi lính
    bao giờ em hết nhớ cô ấy
    em bé ngủ rồi
    nửa đêm muốn nhảy xuống hồ bơi
    em không đủ giỏi cho việc này
    cô ấy từ chối thì sao
    người yêu trước cũng Song Tử
    bạn thích mèo không
    thứ hai phải quyết định
    nhà em toàn giáo viên
    năm nay tốt hơn năm ngoái không
    tối qua suýt trễ chuyến bay
    hôm qua em suýt hôn anh ấy
    giúp em một việc nhé
    hôm nay ra thăm mộ chồng
    xe hỏng giữa hồ
    làm sao để hết ghen
    hàng xóm chán tiếng ồn
    hết sữa rồi
    anh ấy có nghĩ về em
    ăn trưa xong buồn ngủ
    khi nào đường tình em khá lên
    các vì sao nói gì về sinh nhật em
    em thích thầy giáo
    ngày nào tân gia đẹp
    giận anh trai quá
    lá Empress nghĩa là em có thai à
    rút Death cho cả năm, tệ cỡ nào
    bạn thân em sảy thai
    ông cố em mất trong chiến tranh
    anh ấy ngoại tình, em không tha thứ được
    từ chối sếp sao đây
    cảm cúm khó chịu quá
    thèm đi nghỉ ghê
    việc ngập đầu
    muốn bỏ trốn với anh ấy
    cây nhà em héo quá
    mấy đứa nhỏ không chịu đi ngủ
    mua dao bếp mới, tặng dao có xui không
    đi lúc nhật thực có nguy hiểm không
    sao em bồn chồn thế
    phải uống kháng sinh một tuần
    anh ấy ở tầng mười không thang máy
    ở nhà một mình chán quá
    năm sau có gì khác
    tính đổi họ
    khiêng thùng đau lưng
    làm con cả khó ghê
    cô ấy không bao giờ cảm ơn
    mèo nhảy khỏi ban công mà không sao
    cuối tuần đi đâu
    em xong luận văn rồi
    nếu mai con không có nhà thì nhờ cô nhận hàng giúp
    mệt vì tăng ca suốt
    chắc không có sếp thì cả phòng nhẹ nhõm
    muốn ngủ nướng tới trưa
    t muốn nghỉ phép một tuần
    con muốn lên Sài Gòn với ba
    tối qua em làm rơi điện thoại vỡ màn hình
    sẹo mụn bao giờ hết
    sinh xong em rụng tóc nhiều, có sao không
    app vay nợ đó có uy tín không
    bao giờ em trả hết nợ
    chồng em hay về muộn, anh ấy có ai khác không
    anh ấy bỏ em rồi, anh ấy có quay lại không
    em đang viết đơn xin nghỉ việc
    hôm nay em đem bánh cho hàng xóm
    cảm ơn nhé, mai mình nói chuyện tiếp
    xin lỗi trả lời muộn, em ngủ quên
    ông 80 tuổi vẫn đánh cờ giỏi
    tôi đau răng lâu quá, bao giờ khỏi
    bạn em nói nó sắp cưới, bất ngờ ghê
    con gái tôi ngã xe trầy đầu gối
    em trai em tiếc vì chọn nhầm ngành
    người yêu dọa chia tay nếu em đến muộn nữa
    lá bài này có phải bảo em đổi việc không
    bao giờ em mới có người yêu, em chờ lâu rồi
    trời ơi kẹt xe quá
    hôm nay làm tới đây là đủ rồi
    cay muốn chết luôn
    song o sai gon dat do qua
    khong ai nho sinh nhat minh haha
    điện thoại sắp chết pin rồi
    đồ bỏ đi thì bán ve chai được không
    mệt vì phải giả vờ thích món của mẹ chồng
    muốn chia tay ông người yêu độc hại này
    cười muốn chết
    mới học lái xe, sợ tông cột điện
    cây cầu đó có ma thật không
    ngày nào cũng nghĩ cách kiếm thêm tiền
    trong nhà có tiếng lạ, có phải ma không
    đêm nay em sợ ngủ một mình vì mới xem phim ma
    tương lai em với anh ấy thế nào
    năm sau em có được tăng lương không
    ăn kiêng làm gì khi tối nào cũng trà sữa
    sao nó được thăng chức mà không phải em
    thấy tai nạn trên đường, có phải điềm xấu
    bộ đội hợp với cung nào
    hay bị trêu vì ế
    rớt bằng lái rồi, tuần sau thi lại
    mọi người về hết rồi, còn mình em ở công ty
    ghét thứ hai
    nhịn ăn tối có giảm cân không
    nhớ mẹ quá, cuối tuần về quê với mẹ
    món này nhạt nhẽo quá
    mệt vl mà vui
    mai mưa cũng được
    gửi mèo cho hàng xóm vì em về quê ăn tết
    mong đường không kẹt xe
    máy bay lại hoãn
    bao giờ dự án này kết thúc
    thuốc ho nào tốt
    năm ngoái em thử xem tarot rồi, đúng ghê
    người ngoại tình có bị quả báo không
    mai em không dậy kịp thì gọi em nhé
    cãi nhau với nó chả để làm gì
    nghẹt mũi khó thở quá
    em quyết rồi, em đổi việc
    k an noi nua, no qua
    em muốn nghỉ ngơi một tuần ở Đà Lạt
    nó nhắn tạm biệt rồi đi du học, buồn ghê
    cung của em hợp kinh doanh không
    có nút bỏ qua thứ hai thì em bấm liền
    nên mua xe hay để dành tiền
    vàng có lên giá không
    em sợ gián chết khiếp
    bỏ cuộc với môn toán rồi
    phim hết rồi, buồn quá
    mơ thấy người chết là điềm gì
    đèn phòng em cứ tắt hoài, sao vậy
    bà em mất tuần trước, em nhớ bà quá
    lười tắm ghê
    trà sữa mà miễn phí thì t xếp hàng từ hôm qua rồi
    đang ngồi cà phê sân thượng, gió mát ghê
    gửi lời chào tới mẹ giúp mình nhé
    sinh nhật 20 tuổi nên tổ chức ở đâu
    muốn nghỉ hè thật dài
    mẹ tôi cứ muốn theo tôi đi chợ
    học trò tôi tay đầy màu vẽ
    nhìn anh ấy là tim đập nhanh, có phải yêu không
    hết sức để tập gym rồi
    cầu cho em đậu đại học đi chị
    chừng nào em mới được thoát khỏi công ty này
    xin sếp cho về sớm có sao không chị
    suýt nữa bị xe máy tông, xui ghê
    người ta có người yêu, còn em chỉ chờ tin nhắn
    anh ấy hạnh phúc với người khác rồi, bao giờ em quên được
    em mới làm mẹ, con em cung gì
    ở cữ bao lâu thì được ra ngoài
    con dao trong bếp cùn rồi, mài buổi tối có xui không
    bé nhà em hay cắn móng tay, làm sao bỏ
    mất việc rồi, bao giờ em tìm được việc mới
    hôm qua mua vé số trúng ít hehe
    làm di chúc nhà đất thế nào
    em quên hết mật khẩu rồi
    mai mốt nhớ tớ thì gọi nhé
    đừng tìm em ở công ty, em làm ở nhà
    ba mẹ ơi con đậu rồi!
    phòng trọ em có ma thật
    chúc bà sống lâu trăm tuổi
    bao nhiêu tuổi em lấy chồng
    cô em bị ung thư nhưng đang khỏe lại
    tôi không muốn phiền con cháu nên tự nấu ăn
    thuốc đau dạ dày nào tốt
    em hứa không ăn vặt nữa mà tối qua lại ăn
    đùi em có nốt ruồi mới, nghĩa là gì
    bạn cùng bàn hay nói chuyện với em, có thích em không
    bạn trai gửi ảnh bữa trưa, cưng ghê
    chị em khóa xe rồi làm mất chìa
    em trai để quên bài tập ở nhà
    ước gì t được đi du lịch
    mún ăn phở
    muon ngu qua di
    thà ế còn hơn bị lừa
    chán cảnh kẹt xe
    sao em cứ tỉnh dậy lúc 3 giờ sáng, có ý nghĩa gì không
    mong mai đừng mưa
    em đứng ở đầu đường rồi, nhà chị số mấy
    tàu gần nhà ồn quá
    biển êm quá, muốn tắm ghê
    không có gì giữ em ở lại công ty này
    mẹ mất ba năm rồi, em hay nhớ món mẹ nấu
    mèo em chết rồi, nuôi con khác được chưa
    xem giúp em năm nay có cưới không, mong là có
    mẹ bảo em sinh ra đêm trăng tròn, có ý nghĩa gì không
    người sống lâu có tướng gì
    làm phù dâu mệt quá
    đêm nay t sẵn sàng tỏ tình rồi
    đêm nay chung kết, mai buồn ngủ cho xem
    muốn có căn nhà yên tĩnh
    phim ma tối đen chẳng thấy gì
    khi nào mới tới lượt mình cưới
    đi máy bay có sợ không, em muốn thử
    muốn gỡ cài đặt tiktok
    bị đồn bậy, tức ghê
    chia tay xong em thấy nhẹ người
    sếp mắng em mỗi ngày, có nên nghỉ việc
    em không kìm được việc mua giày
    người yêu cũ cứ quay lại trong đầu em
    cho em thôi nghĩ về anh ấy được không
    đi lễ con hay xin Chúa cho thi đậu
    tôi góa chồng, 45 tuổi, còn duyên không
    hết thương rồi, chia tay thôi
    chỗ này chật quá, có nên chuyển nhà
    ở quê còn yên hơn thành phố
    đội mình thua rồi, buồn ghê
    em để tiền trong tủ, đặt hướng nào thì hợp phong thủy
    hôm nay buồn quá, rút cho em lá nào vui vui
    ở một mình trên thành phố buồn ghê, muốn có bạn
    lo đám cưới mệt quá, bài nói gì
    cây trong nhà em cứ chết
    mơ thấy bị ma đuổi là điềm gì
    anh ấy nói nhớ em muốn chết, tin được không
    khóc sưng mắt vì phim Hàn
    bao giờ con mới được về quê, con nhớ cơm mẹ
    áo dài tôi may rồi, chờ ngày cưới con thôi
    con cái lớn hết rồi, tôi muốn mở quán, được không
    nhắn giùm Lan là em tới trễ
    càng ngày càng thấy anh ấy là định mệnh
    hôm nay là ngày cuối giảm giá
    mai mà gọi không được thì chắc em hết pin
    ba đêm liền thức xem bóng đá
    chồng tôi đi công tác 49 ngày, nhớ quá
    dượng tôi hiền mà tôi ngại gọi ba
    nhà nhiều bụi quá, mua máy hút bụi nào
    giữ eo được hai tháng, hôm qua lại ăn bánh
    em mặc áo dài tay suốt cho khỏi nắng
    thái hành mà khóc
    con khóc hoài, sao vậy chị
    mới sinh 2 tuần gội đầu được chưa
    đóng quân ngoài đảo, bao giờ được gặp người yêu
    bác tôi bị tai biến, có hồi phục được không
    tôi muốn ngưng hút thuốc cho khỏe
    bạn nợ 500 nghìn không trả, đòi thì ngại
    ba muốn con làm giáo viên, con không muốn
    tuần sau người ta cưới, em mừng bao nhiêu
    anh ấy không quay lại thì em tìm người khác
    bạn em thoát nhóm lớp, sao vậy ta
    vợ tôi bảo mua nhà trước đã
    con tôi 12 tuổi làm thơ vui lắm
    em họ nấu ăn cháy cả nồi
    ông ngoại không chịu ăn rau
    cho em một lý do để tin anh ấy
    theo sao thì cuối năm em có thưởng không
    rút trúng lá death, sợ quá, nghĩa là gì
    nói dối tuổi có tội không
    vũ trụ ơi cho con một dấu hiệu anh ấy thích con
    khỏi cần mang quà
    mệt. muốn đi mát xa
    app này phiền ghê
    muốn gầy mà sợ đói
    muốn đi du lịch mà còn nợ tiền nhà haha
    sao ảnh vẫn còn nhớ người cũ
    diem thi te qua
    an cho xong
    xem bạn cưới mà thấy ganh tị
    ghen tị với người ăn nhiều không mập
    ở trường tụi nó bảo em giống diễn viên
    con út có lộc đúng không
    thầy bói bảo có người thương em, tin được không
    đăng xuất netflix thế nào
    t về trước đây, tiệc vui ghê
    cảm ơn vì mọi kỷ niệm, người yêu cũ nhắn vậy là sao
    út ở ký túc xá ngoan nha
    em chuyển tiền chợ cho mẹ rồi
    dọn phòng đón tết
    giày em cho bạn rồi vì chật
    đứt dây giày là điềm gì
    em sợ đi thang máy, từng bị kẹt
    suýt tông con mèo, điềm gì vậy
    mong mau khỏi cảm
    chọn ngày cưới sao cho đẹp
    nói dối người yêu chuyện cũ, có nên thú thật
    không đối mặt nổi với mẹ chồng tết này
    vết thương đầu gối khô rồi
    khóc vì giá vé tết
    từ lớp 6 đã thích nó, giờ 27 tuổi vẫn vậy
    cứu với, thiên bình với bạch dương hợp không
    quán phở đóng cửa rồi, đói ghê
    chạy xe là gặp mưa
    đêm nay tắt đèn ngủ sớm
    trả lại áo này được không, sai cỡ
    mai đừng gọi em dậy, em được nghỉ
    đau người vì đá bóng
    ba mẹ cãi nhau vì cái điều khiển tv
    mèo em bị xe cán, buồn quá
    xem phim zombie xong không ngủ được
    bà già rồi, em sợ mất bà
    từ khi chuyển nhà em cô đơn, bao giờ có bạn
    đang buồn vì người yêu đi lấy chồng
    lo kết quả khám sức khỏe ngày mai
    bực con bạn, muốn chặn nó luôn
    đời buồn cười nhỉ, hôm qua khóc hôm nay cười
    người mất có nhìn thấy mình không
    bà bầu ăn mực được không
    chan di lam qua
    ko ai di an voi e ha
    hết tiền rồi, chỉ còn chờ lương
    bắt chọn phở hay bún thì em chọn bún
    em muốn yên tĩnh, đi núi vài hôm
    em thấy lạc lõng ở công ty, buồn ghê
    sáng mở mắt là nghĩ ngay tới đồ ăn sáng
    muốn ngừng uống cà phê
    mai sinh nhật em, chúc em đi
    mọi thứ sẵn sàng rồi, chỉ còn thiếu can đảm để cầu hôn
    tập gym xong đau cả người
    Sài Gòn không phải chỗ của em, chắc về Đà Nẵng
    mệt rồi, cho em về trước nhé
    bầu 7 tháng, đặt tên con gì hay
    con em sinh thứ sáu, tính tình thế nào
    lương không đủ, có nên làm thêm không
    hôm nay chạy grab ế quá, mưa suốt
    qua cầu kẹt xe kinh khủng
    sang năm về hưu, nên buôn bán gì
    đau dạ dày lại tái phát, ăn gì được
    chú em hóa trị xong rồi, mừng quá, khỏe lại rồi
    công ty em ở tầng cao, cảnh đẹp lắm
    tay trái em mỏi vì tiêm vắc xin
    dao cắt bánh đâu rồi, ai lấy vậy
    em không hứa được là tối nay em tới
    lát nữa em ăn xong rồi ngủ luôn
    bạn mình đăng status thất tình hoài
    người yêu cũ gửi ảnh cưới
    mẹ khóc vì xem phim
    bạn gái tôi hay dỗi khi hai đứa cãi nhau
    em khóa dưới tâm sự chuyện crush
    dì tôi đi chúc tết từng nhà
    có phải số em lấy chồng muộn không
    tuổi em với tuổi anh ấy hợp không
    tarot ơi, có hay không: hôm nay em nhắn cho anh ấy?
    sao con xin duyên mà chưa có
    sếp thiên vị, bực ghê
    bao nhiêu tuổi thì nên mua nhà
    anh ấy quen ai em cũng mặc kệ rồi
    trà hay cà phê cũng như nhau
    ăn gì cũng được
    bye mọi người, t về đây
    phong toan muoi
    uoc gi minh duoc di nhat
    tắt đèn giùm em đi
    hate thứ hai, muốn ở nhà quá trờiii
    dị ứng tái phát, ngứa ghê
    trong đầu em chỉ có anh ấy
    túi này nhẹ hơn túi kia
    chọn giùm em tấm ảnh đại diện
    chọn giùm em bài hát đám cưới
    em dặn bạn mua vé giùm rồi
    thư cho cô giáo ở trong ngăn kéo
    đây là lần cuối em mua ở shop đó, thất vọng
    xin lỗi đã làm phiền, cảm ơn chị nhiều
    em buông được anh ấy rồi, nhẹ người
    không sao, sắp nghỉ lễ rồi
    không ai hiểu bản đồ này, lạc đường rồi
    bị từ chối việc làm, tháng sau thử lại
    bị chê mập hoài, ăn kiêng kiểu gì
    nhà bạn trai không thích em, làm sao giờ
    điểm toán kém, học thêm ở đâu
    hôm nay làm sếp thất vọng, xin lỗi thế nào
    quà cho người như anh ấy thì mua gì
    tương lai ngành ẩm thực thế nào
    mệt. mệt vì làm việc. muốn nghỉ phép.
    sao người ta ham chạy bộ được nhỉ
    nhớ cơm mẹ nấu
    chỉ đợi lúc thích hợp để nói với anh ấy
    làm sao để ngủ nhanh
    ông nội mất về trong mơ đưa cơm là điềm gì
    hôm nay hơi nặng nề, mai chắc ổn
    thất tình, muốn ăn kem thật nhiều
    sợ chết có bình thường không
    sao người tốt hay đi sớm nhỉ
    mèo hàng xóm chết trước nhà, điềm gì vậy
    muốn hét lên, việc nhiều quá
    em bỏ cuộc tìm người yêu trên app rồi
    các con ơi mẹ nấu cơm rồi, về ăn
    bao giờ lính được về phép
    cháu 13 tuổi, cháu muốn biết sau này làm nghề gì
    bà em già mà ăn khỏe lắm
    ngay nao cung ket xe
    cuối cùng em cũng đủ can đảm để nghỉ việc
    đội em không đá nữa, trời mưa
    mệt quá, con quấy cả đêm
    mệt với công việc nhưng cần tiền
    chuyển nhà mệt quá, phòng ngủ nên quay hướng nào
    mệt vì chờ anh ấy ngỏ lời
    bà em mất tháng trước, tối qua em mơ thấy bà cười
    ba mất từ tháng ba, tết này vắng quá
    đồng hồ của ông nội đã mất dừng lúc 12 giờ, điềm gì
    con chó đã chết của em có nhớ em không
    làm sao để cúng giỗ ông cho đúng
    nhớ mẹ, mẹ mất khi em còn nhỏ
    lá Death trong chuyện tình cảm nghĩa là gì
    ra Death với Sun cùng lúc, tốt hay xấu
    lá Death về công việc, em bị đuổi việc à
    lá Death lúc nào cũng xấu hả
    cứ ra lá The Tower hoài, sợ ghê
    tò mò muốn chết không biết anh ấy nghĩ gì
    cười đau bụng vì câu trả lời của bạn
    nóng muốn xỉu
    sợ nha sĩ kinh khủng
    họp chán quá trời
    từ khi có sếp mới công việc rối tung
    sếp ghét em, có nên nghỉ việc không
    em bị đuổi việc, bao giờ có việc mới
    kiệt sức vì công việc, có nên đổi nghề không
    ăn kiêng khó quá, nhớ cơm ghê
    mới ăn kiêng một ngày đã đói
    nhịn ăn từ trưa để xét nghiệm máu
    làm sao giảm cân trước đám cưới
    ăn chay rằm có mẹo gì không
    chia tay xong em cắt tóc ngắn
    cắt móng tay buổi tối có sao không
    đau lưng vì bê đồ
    em làm người yêu buồn, làm hòa thế nào
    anh ấy làm em đau mà em vẫn yêu
    bánh lại cháy rồi
    thôi không yêu đương nữa một thời gian
    thi xong rồi, giờ làm gì nhỉ
    muốn trốn ra biển một tuần
    muốn bỏ trốn với anh ấy tới Đà Lạt
    cuối tuần muốn ngủ cả ngày
    lười ra khỏi giường, lạnh quá
    khó dậy sớm quá, có mẹo gì không
    ngủ 12 tiếng vẫn buồn ngủ
    tạm biệt 2024, năm sau thế nào nhỉ
    tiễn bạn thân ra sân bay, buồn ghê
    tiệc chia tay đồng nghiệp, tặng gì
    em cho bớt sách cũ, nhẹ nhà hẳn
    nhẫn của người yêu cũ nên trả hay bán
    em có ế cả đời không
    sao em vẫn độc thân
    sao không ai trả lời tin nhắn em
    không ai thích món em nấu haha
    ở công ty không ai nghe em nói
    về ở nhờ ba mẹ một tháng có phiền không
    mẹ chồng nhiều lúc phiền ghê
    em nấu ăn dở tệ
    lùi xe thất bại hoài
    bị ghosting xong thấy mình kém giá trị, làm sao tự tin lại
    em ghét cái mũi của em
    đường sinh đạo của em ngắn, nghĩa là gì
    số chủ đạo của em là 7, nghĩa là gì
    theo sao thì mục đích sống của em là gì
    theo bạn ý nghĩa cuộc sống là gì
    bạn có tin kiếp sau không
    chết rồi người ta đi đâu
    bao giờ em chết, tò mò thôi
    xem chỉ tay em sống được bao lâu
    sinh ngày 4 có xui không
    mơ thấy mình chết, nghe nói là tốt
    mơ thấy quan tài, nên mua số mấy
    mèo em mai mổ, có qua được không
    cây em chết rồi, thay cây khác không
    điện thoại sập nguồn lúc đang xem bài
    đang buồn, nói gì vui đi
    hôm nay xui quá, rút cho em một lá
    khóc cả đêm vì anh ấy, anh ấy có gọi không
    tan nát cõi lòng, bao giờ mới lành
    lạc lối quá, nên chọn đường nào
    lo chuyện tiền bạc
    lo cho con trai tôi, chơi game suốt
    con tôi buồn vì điểm thi, làm sao động viên
    con tuổi teen không chịu nói chuyện với tôi
    bạn giận em, xin lỗi thế nào
    chồng không để ý tới em nữa
    không chịu nổi tiếng ngáy của anh ấy
    không có cà phê là em không sống nổi
    không chịu nổi bạn cùng phòng, ở dơ quá
    ở chung với mẹ chồng khó quá
    nên sống ở Hà Nội hay Sài Gòn
    muốn kết thúc hợp đồng thuê nhà sớm
    có nên chia tay anh ấy không
    cuối tháng cháy túi
    muốn nhảy việc sang ngành mới
    hôm nay nhảy cầu ở hồ bơi, tự hào ghê
    thuốc này làm em buồn ngủ
    quên uống vitamin
    chờ tới lượt ở ngân hàng lâu quá
    cố tình không trả lời cho anh ấy nhớ
    cố tình ăn ít cho vừa áo dài
    cư dân mạng ác miệng, kệ họ nhỉ
    hàng xóm nói xấu em, làm sao bây giờ
    đi làm về mệt quá
    công việc làm em phát điên
    tò mò tương lai của em quá
    lá bài cái chết nghĩa là gì
    bà em mất tuần trước, em nhớ bà
    chó em chết hôm qua
    em muốn giảm cân, ăn kiêng có hiệu quả không
    đói quá
    game này khó ghê haha
    em có được thăng chức không
    bao giờ em gặp định mệnh
    em chia tay bạn trai rồi
    đêm em không ngủ được
    hôm nay em buồn
    em cô đơn
    em lo thi cử
    em ghét công việc của em
    mai lười đi làm
    mai không muốn đi học
    em xong với anh ta rồi
    chán sếp quá
    em đau họng
    em đau đầu
    em đau lưng
    nấu ăn bị đứt tay
    tay em bị bỏng bếp
    em ngã xe
    em sợ bóng tối
    ba em đã mất có nghe em không
    em muốn nói chuyện với bà đã mất
    em mơ về cái chết
    mơ rụng răng là điềm gì
    có nên bỏ chồng không
    có nên chuyển thành phố không
    em muốn về nhà
    nhớ nhà quá
    ngủ ngon, mai nói tiếp
    bye, mai gặp
    cảm ơn, giúp em nhiều lắm
    em không biết làm gì với đời mình
    em cần thay đổi cuộc sống
    đời em nhàm chán
    sao anh ấy lơ em
    không ai chúc sinh nhật em
    muốn xóa instagram
    muốn bỏ thuốc lá
    không ngừng nghĩ về anh ấy được
    không ngừng ăn được
    xấu hổ muốn độn thổ
    crush cười với em, tan chảy luôn
    bài này hay ghê
    muốn giết em trai, nó ăn pizza của em
    cây em héo hết rồi
    xe em hỏng sáng nay
    điện thoại em sắp hết pin
    hôm nay có tốt để đi xa không
    em có con không
    em có giàu không
    mẹ em bệnh, có khỏi không
    mổ tháng trước, bao giờ hồi phục
    con em khóc hoài
    em có bầu nên mau mệt
    làm mẹ mệt thật
    tụi nhỏ làm em nhức đầu
    em mất ví rồi
    lỗ cổ phiếu
    em nợ nhiều, bao giờ khá hơn
    bạn em nói dối em
    bạn em chuyển đi, chắc nhớ lắm
    muốn bắt đầu cuộc sống mới ở thành phố khác
    cần nghỉ ngơi khỏi mọi thứ
    cần đi nghỉ mát
    mệt mà vui
    bỏ cuộc tìm người yêu
    thôi chịu, đáp án là gì
    hôm nay đi làm như địa ngục
    thấy mình già rồi
    40 tuổi rồi, nửa đời rồi haha
    đá nào bảo vệ em
    đi đám tang mặc gì
    an ủi bạn có ba mất thế nào
    em thấy ma
    đây là tin nhắn cuối cùng của shipper
    lần cuối gặp anh ấy là ở trường
    coi như đây là lời cảm ơn của em
    em xin phép về trước ạ
    tạm biệt nhà cũ, chào nhà mới
    em viết xong bài luận rồi
    nói với gia đình em là em đậu rồi
    nói với ba là con về trễ
    nói với con tôi đừng chơi nữa
    trông mẹ em giúp khi em đi làm nhé
    nuôi mèo giùm em lúc em đi du lịch
    em giàu rồi họ mới chịu nghe
    trời ơi dễ thương quá
    sao anh ấy chưa gọi em
    tới giờ ăn trưa chưa
    đáng lẽ người thăng chức là em
    đáng lẽ em thắng rồi
    giá mà hôm đó em đừng nhắn tin
    giá mà mẹ cho em đi xem ca nhạc
    em sinh tháng năm
    em bỏ anh ấy được không
    cho em đi xem phim nhé
    cãi nhau làm gì nữa
    không còn sức để nấu ăn
    năm nay em không học tiếp được
    toán quá sức với em
    em không muốn công việc này
    lấy bánh ăn đi
    không đâu ngon bằng phở nhà
    một tuần là anh ấy quên
    nhà này yên hơn từ khi hàng xóm sửa xong
    con tôi đáng được thưởng
    chồng tôi nấu ăn ngon
    cái tủ này chật nhà quá
    em cắt rau
    tối qua em cắt móng tay
    xe em bị trầy
    nghe nhạc làm em bình tĩnh
    má em có mụn mới
    tay em mỏi vì xách đồ
    sẹo này là do ngã xe đạp
    tối qua em nướng cá
    em vô tình đụng đầu vào tủ
    mèo cào ghế sofa
    em không ăn thịt
    đêm nay em muốn chiều bản thân
    cảm giác muốn mua sắm lại tới
    em lại ăn đồ ngọt rồi
    muốn ăn hết chỗ bánh này
    đang xem nhà mà nghĩ tới chuyện chuyển đi
    ly cà phê đang trong tay em
    em ở lề đường chờ xe
    em đang đứng trên xe buýt
    em thích ngắm sao ngoài ban công
    muốn đi tàu ra Huế
    lái xe cao tốc em run
    muốn đi dạo ngoài biển
    đêm nay em không tin lời anh ấy
    em sợ em thi rớt
    em sợ anh ấy giận
    đêm nay em sẽ làm chuyện gì vui vui
    mai em không đi làm
    tuần sau em nghỉ phép
    mong tết này em có người yêu
    em định để dành tiền lâu dài
    già rồi em trông thế nào nhỉ
    em chọn ngày cưới rồi
    em quyết rồi, em sẽ nghỉ việc
    em quyết chuyển nhà, thấy nhẹ lòng
    nhẹ người quá, thi xong rồi
    thư xin việc viết rồi, cv cũng rồi
    em nghĩ sẵn đám cưới của mình rồi
    ai sẽ tới tiệc của mình
    đừng khóc nữa mà
    kê bàn em cạnh cửa sổ đi
    muốn nằm trên bãi biển
    đi nghỉ mát chắc vui
    em đang chờ kết quả
    em ganh tị với tóc của nó
    em muốn đi theo chồng vào Sài Gòn
    con sắp tới rồi ba
    chờ con ở bến xe nha bà
    em không quan tâm người ta nói gì nữa
    qua đường nhớ nhìn hai bên
    em ngưng đặt báo rồi
    tuần sau em nộp đơn nghỉ việc
    muốn xóa số của anh ấy
    hết phim rồi
    quán đóng cửa lúc mấy giờ
    cuộc sống đẹp nhỉ
    đi bộ thôi cũng mệt
    vẫn còn độc thân, tiếc thật
    lại dậy muộn, xui thật
    bạn em nghĩ tới chuyện mở quán
    bạn em nói tuần sau nó cưới
    bạn em cho em áo cũ
    bạn em đăng ảnh du lịch
    bạn em hay nấu ăn
    con tôi cứ nói về khủng long
    tay con tôi đầy bút màu
    con tôi viết là nó muốn xe đạp
    vợ tôi bảo dọn ra ngoại ô thì tốt hơn
    vợ tôi sau sinh thèm đồ cay
    chồng tôi bảo tối nay làm muộn
    ba nói không có đồ đi ăn cưới
    mẹ nói sẵn sàng về hưu rồi
    ông không chịu xài điện thoại
    bạn gái em thích mèo
    người yêu cũ hứa thay đổi
    em trai gửi ảnh chế lạ lắm
    bạn cùng lớp nói thích em
    đồng nghiệp nói sẽ nghỉ việc
    có người trên mạng nói cung em xui
    giỗ ba nấu món gì
    đám tang hôm nay đông lắm, mong bác yên nghỉ
    nhức đầu quá uống gì
    đời em dạo này bình thường
    không thấy sân khấu từ chỗ này
    tim đập nhanh vì sắp phỏng vấn
    hồi nãy leo thang bộ 5 tầng, thở không ra hơi
    đầu óc em đi nghỉ mát trước rồi
    em nói chuyện mèo em có hiểu không
    mẹ đáng được đi du lịch
    thi xong em đi biển
    đường nào nhanh nhất ra sân bay
    không ngờ được vào chung kết
    đêm nào em cũng nghe nhạc trước khi ngủ
    81 tuổi vẫn đi bộ mỗi sáng
    trời mưa là đau gối, già rồi sao
    có kết quả xét nghiệm rồi, mỡ máu hơi cao
    lúa đang gặt, được mùa
    vợ không biết chuyện quà sinh nhật bất ngờ
    đi chơi về không ngủ được
    con mới 6 tuần đã biết cười
    không thấy yêu vị hôn phu, có nên hủy cưới
    cứ anh ấy lơ em là em ăn kem
    anh ấy có người mới, làm sao quên
    không sống được ở thành phố không có cây
    quẻ mà xấu là em đổ tại sao thủy
    lá bài bảo em chia tay phải không
    số phận bảo em đổi việc đúng không
    em cung sư tử và em muốn học nhảy, có lời khuyên nào không
    t chán mùa mưa rồi
    kiểu tóc này không dành cho t
    rớt nữa là t đổi ngành
    cuối tuần t không ở nhà, đi cắm trại
    một năm không uống cà phê mà hôm nay thèm quá
    ngứa lòng bàn tay là sắp có tiền hả
    nhật ký của em toàn viết về crush
    em sẽ không mua sắm cho tới khi có lương
    anh ấy ôm em lần đầu tiên
    bạn thân không trả lời, giận em à
    cháu tôi nói với cô giáo là nó muốn làm cướp biển
    chị em ở trong nhà tắm cả tiếng để trang điểm
    nói chuyện yêu đương với con thế nào
    bạn cùng phòng lạ lạ, thích em chăng
    em nghĩ chồng em định làm gì bất ngờ
    con 14 tuổi nói ghét toán
    em như người khách ở nhà chồng
    xin lỗi em tới trễ
    thêm một miệng ăn, em nuôi chó haha
    em đọc về cung của em trên báo
    xem năm sau cho em đi
    em để chìa khóa dưới chậu cây cho em gái
    tiền nhà trả rồi, cá cho ăn rồi, đi chơi thôi
    đồ cũ của em nên cho hay bán
    bà gọi em ăn cơm
    muốn bế cháu
    em không đủ mạnh để mở cái hũ này
    không còn năng lượng để đi chơi tối nay
    đói. buồn ngủ. chờ cuối tuần.
    dì mất để lại nhẫn, em đeo được không
    hôm qua nhà em chôn con mèo ngoài vườn, con em buồn lắm
    ông yếu lắm rồi, em muốn ở bên ông
    làm sao nguôi ngoai khi ba mất
    thứ sáu đám tang bà, em nên nói gì
    bác sĩ bảo em uống thuốc huyết áp
    em sợ không tìm được tình yêu
    ly hôn xong cuộc sống lộn xộn nhưng em lo được
    tuyệt vọng tìm người yêu
    không chịu nổi chỗ làm này nữa
    ăn kiêng như cực hình
    làm xa nhà, nhớ cơm mẹ
    chủ nhà dễ thương, giá thuê rẻ
    hôm nay không ai hỏi thăm, buồn ghê
    tuổi này còn ở với ba mẹ, bao giờ có nhà
    cho em nghỉ chút đi sếp
    ly hôn xong bán nhà, mua chung cư ở đâu
    có bầu nữa rồi, mong là con gái
    em thua rồi, buồn ngủ quá
    nhức đầu vì luận văn
    đang rối, cho em lời động viên
    mưa hoài đồ không khô
    muốn khóc khi nhìn số dư
    mua lịch năm mới ở đâu
    tặng gì cho sinh nhật anh ấy
    mai em không cần xe
    em không tìm thấy điện thoại
    năm sau chắc tốt hơn
    sinh nhật tới em 30 tuổi
    mùa hè năm ngoái vui nhất
    em chọn váy cưới rồi
    em lên kế hoạch tiệc bất ngờ rồi, cô ấy không biết
    thi xong em đi Phú Quốc
    chờ con ngủ rồi em mới xem phim được
    em làm ở đây chỉ vì lương
    sao anh ấy lâu thế
    ngủ ngon như em bé
    tỉnh dậy đau cổ
    ngủ trưa một chút chắc khỏe
    em tên là Lan
    chú em từng đi bộ đội
    phim chiến tranh làm em khóc
    sao anh ấy chọn nó mà không chọn em
    dẫn em đi nhảy đi
    em muốn tới chỗ nào ấm
    chồng em đang đợi trong xe
    em nghe hàng xóm hát
    nhẫn này đáng giá bao nhiêu
    có nên mua bảo hiểm du lịch
    vợ tôi dạy giỏi lắm
    các con em thích hồ bơi
    cảm ơn đã giúp
    thế giới hôm nay đẹp ghê
    máy in lại hỏng
    làm sao đuổi kiến
    em mua thêm sữa
    đàn piano chiếm chỗ quá
    hít thở không khí trong lành thích ghê
    em xứng đáng được tăng lương
    em xứng đáng có người yêu tốt hơn
    tắt đèn giùm em với
    váy đen hay váy trắng
    ở quê tối và yên tĩnh
    mẹ gọi em về ăn cơm
    nước trong quá, xuống tắm đi
    cửa sổ bếp bị vỡ
    nhà em ở tầng cao
    em thích cầu cũ
    cứ gặp anh ấy là em đỏ mặt
    cứ lái xe là em lạc đường
    em uống nhiều cà phê quá
    em bỏ bữa trưa
    sáng nào em cũng uống vitamin
    đang xem thực đơn
    em để dành tiền mua xe
    canh chín rồi
    em để quên chìa khóa trên bàn
    em đang viết cv
    ai lấy hộp cơm của em thì xấu tính
    xin lỗi để bạn chờ
    em trả hết nợ học phí rồi!
    em xếp sách gọn rồi
    dọn phòng tìm thấy nhẫn
    em xóa facebook
    em tắm cho chó
    em bán xe đạp rồi
    vé của em bạn lấy đi, em bệnh rồi
    nhớ em không, hôm qua mình nói chuyện
    đừng giận, em tới trễ
    nghe tin gì về đám cưới sao chưa
    có con rồi bạn sẽ hiểu
    không phải lỗi ai, tại trời mưa
    yêu mọi người, ngủ ngon
    em không ở lâu được, em có họp
    em gọi mà không được
    giữ cửa giùm em
    anh ấy buông tay em ra, nghĩa là gì
    cảm ơn nhé, em đi ngủ đây
    bạn là người đầu tiên em kể, em có bầu rồi
    lát em trả lời
    em không trả lời là em đang tắm
    mai em không online là em đang trên máy bay
    công ty có chuyện gì thì gọi em
    tối nay mưa cũng được
    bài nói không thì em ở một mình cũng được
    anh ấy nói không thì em hỏi người khác
    anh ấy để quên áo khoác
    cô ấy về sớm
    không có anh ấy tiệc chán ghê
    không có kính em không thấy gì
    em chặn người yêu cũ rồi, khỏe ghê
    em bỏ thuốc lá rồi
    nhà hết sữa
    13 tuổi mà cao hơn mẹ
    em 14 tuổi và thích một bạn cùng lớp
    em 19 tuổi mà chưa biết học gì
    45 tuổi làm lại từ đầu, háo hức ghê
    70 tuổi lại yêu
    bà em 90 tuổi vẫn chơi bài
    tập yoga xong đau người
    cuối cùng cũng hết cảm
    em thà đi bộ
    em thích trà hơn cà phê
    thà ở một mình còn hơn quen anh ấy
    chỉ có sô cô la giúp được em
    đi dạo xong em thấy khỏe hơn
    em cần cắt tóc
    em thèm khoai tây chiên quá
    ráng không nhắn cho anh ấy tối nay
    ngày đầu không ăn đường
    chân em bị muỗi đốt đầy
    xem chỉ tay cho em
    em đeo vòng cho may mắn
    mẹ thấy bạn trai em rồi
    mẹ tìm thấy điện thoại em
    em làm đổ rượu ra ga giường
    ba xem điểm rồi la em
    bạn gái em buồn là nướng bánh
    bạn gái em giận, làm sao bây giờ
    bạn trai em chơi trống tới khuya
    em bắt gặp con gái trốn đi chơi
    em thấy kẹo trong phòng con
    em thấy thư tình trong ngăn kéo của chồng
    bạn em để quên túi mà em gọi không được
    bạn em tắt máy vì đang bay
    bạn em không trả lời, chắc ngủ rồi
    bạn em lấy sạc của em
    bạn em muốn dọn vào ở chung, nói gì với nó
    người em thương ở xa
    anh trai em chơi nhạc
    chị em muốn làm bác sĩ thú y
    mẹ em chụp nhiều ảnh quá
    ba em lại mất kính
    ba em muốn đi câu
    chồng em về với hoa
    vợ tôi sinh rồi, con gái!
    học trò tôi vẽ con ngựa
    đồng nghiệp cho em chậu cây vì anh ấy chuyển đi
    làm sao biết ai đó thích mình
    nói gì với người vừa mất mẹ
    em nghĩ tới chuyện chuyển nhà
    em học nhiều môn quá
    em đậu rồi!
    còn thích người yêu cũ có sao không
    nói chuyện với cây có bình thường không
    ai cũng run trước đám cưới hả
    sao em thấy lạnh
    em thèm pizza
    em thấy lạc lõng ở chỗ làm mới
    cứ đi đám cưới là em khóc
    ăn cà ri xong em buồn nôn
    ở bên anh ấy em thấy an toàn
    nha sĩ làm em sợ
    đám tang dì hôm qua, em buồn nhưng ổn
    mèo em bệnh nặng, bác sĩ thú y nói khó qua
    em áy náy vì chưa kịp thăm bà
    em có gặp lại bà không
    phim vụ án này hay ghê
    em đang đọc truyện ma
    mơ thấy chết đuối là sao
    lỡ em không tìm được tình yêu thì sao
    huyết áp cao nên ăn gì
    thuốc cảm uống trước hay sau ăn
    leo núi mệt mà vui
    hủy chuyến đi có mất tiền không
    em rớt môn, thi lại được không
    em đổi ngành được không
    cuối tuần đi cắm trại ở đâu
    xem tháng sau cho em
    xem tình duyên cho em đi
    xem công việc năm nay cho em
    em muốn bế cháu em
    em yếu toán lắm
    em không đủ cao để chơi bóng rổ
    ông em vào viện, em muốn chăm ông
    ly hôn xong em vẫn ổn
    bé nhà em mọc răng nên quấy
    sếp gọi em vào phòng, lo quá
    em thấy anh ấy online mà không trả lời
    em chờ anh ấy ba tiếng
    đi chợ hết nhiều tiền quá
    chắc con đi học rồi em mới được yên
    thật ra em trả tiền cho anh ta để làm gì
    thôi t không muốn làm bài tập đâu
    tập pilates xong ê ẩm cả người
    mai em không ở công ty, gửi email nhé
    nếu có luân hồi thật thì chắc em là mèo
    em bé cuối cùng cũng ngủ
    bạn học em có con hết rồi
    lên cầu thang là đau gối
    sắp mua nhà, số 4 có xui không
    em nợ bạn em một lời xin lỗi
    cô ấy từ chối, tháng sau tỏ tình lại không
    người yêu cũ đính hôn rồi, thấy lạ lạ
    có kết quả rồi, em đậu!
    em chỉ giỏi mỗi việc nấu ăn
    tối qua lại đặt đồ ăn
    ở trường ai cũng bảo em giống ca sĩ
    em không ngừng nghĩ tới cái váy đó
    muốn ăn hết mọi thứ trong thực đơn
    em viết từ bãi biển đây
    đồ em đóng thùng rồi, mai chuyển nhà
    đám cưới mà mưa bạn có buồn không
    người giàu chắc hạnh phúc hơn
    anh ấy có tha cho em không
    sao nói khởi đầu mới, là công việc hả
    rút một lá xem tuần này của em
    giờ cái gì cũng đắt
    bạn em bán đồ vì chuyển nhà
    con gái tôi xem mèo trên điện thoại tôi
    ba chỉ chỗ để chìa khóa dự phòng
    bạn thân nói ổn mà hình như giận
    con bị bắt nạt, có nên đổi trường
    đồng nghiệp nói em dễ thương
    em sợ em gái em lấy ông đó
    mẹ nói không nấu được thiếu cái nồi của bà
    ngủ ngon, mơ đẹp nhé
    thứ sáu tiệc chia tay mặc gì
    xin lỗi em gõ nhầm
    tới đây thôi, mai nói tiếp
    em làm liền đây, em tỏ tình
    mong đêm nay vui
    muốn ngủ ngon
    muốn nhuộm tóc hồng
    ông mất làm gia đình em thay đổi nhiều
    đồ em mặc không vừa nữa
    mệt vì cãi nhau với em gái
    chuyển nhà là cực hình
    làm ăn ngủ, bao giờ được đi chơi
    hết hứng nấu ăn rồi
    chồng la tụi nhỏ, em không thích
    sếp nói nhiều quá, chắc em đổi việc
    em có cô đơn tới già không, bạn bè cưới hết rồi
    tập xong rã rời
    nhớ món của mẹ em đã mất
    bác ấy mất tối qua, xin cầu nguyện cho bác
    cần đi spa, việc nhiều quá
    bác sĩ tâm lý nói em khá hơn rồi
    mơ thấy người chết cho tiền là điềm gì
    ăn chay thấy đuối mà vui
    ăn kiêng thất bại vì bánh mì
    tò mò ghê ai xem trang của em
    ba mẹ đang cãi nhau, em phải làm sao
    bác sĩ nói cảm thôi, mừng quá
    có kiếp sau thì em muốn làm mèo
    đêm nay là đêm cuối ở khách sạn
    tới đây thôi nhé, em buồn ngủ rồi
    không ai gặp lại cái ví của em
    áo bẩn rồi, giặt sao cho sạch
    từ khi sinh con em ít ngủ
    giá mà em cao hơn
    mong là con gái
    mong anh ấy nhắn tin
    ước gì mai được nghỉ
    mẹ em nấu ăn ngon nhất
    mẹ nói con gái phải biết nấu ăn
    ba em thích uống trà
    ba mẹ em cưới nhau 30 năm rồi
    ba mẹ không cho em đi chơi xa
    ba mẹ hay cãi nhau chuyện tiền
    ba mẹ em ly dị, em buồn nhưng hiểu
    em gái em lấy chồng xa
    em gái em đang yêu
    em trai em mê game
    em sợ sấm
    em sợ chó
    em sợ mập
    em sợ trễ chuyến bay
    em sợ người ta cười
    em sợ anh ấy có người khác
    quần áo em chật hết rồi
    em mặc đồ size nào
    người ta giàu mà sao em nghèo
    người giàu cũng khóc haha
    người yêu em ghen quá
    người tuổi Tý hợp tuổi nào
    muốn ăn lẩu
    muốn ăn kem
    muốn ăn gì đó cay cay
    muốn uống trà sữa
    muốn mua váy mới
    muốn đi chơi
    muốn đi ngủ
    muốn nghỉ ngơi cuối tuần
    muốn yên tĩnh để học bài
    muốn về sớm
    muốn khóc vì hành
    muốn khóc vì cảm động
    muốn cưới trong năm nay
    muốn có con
    muốn có nhà
    muốn biết anh ấy nghĩ gì
    muốn biết tháng sau thế nào
    muốn biết kiếp trước
    chắc anh ấy bận
    chắc em mập rồi
    chắc mai mưa
    chắc em phải học lại
    chắc em nên xin lỗi trước
    thôi em đi ngủ
    thôi em đi làm đây
    thôi để mai tính
    thôi em không hỏi nữa
    hết giờ rồi, mai nói tiếp
    hết tiền cuối tháng
    hết phim hay để coi
    hết hứng học rồi
    hết yêu rồi thì chia tay thôi
    hết pin
    hết xăng giữa đường
    không thấy anh ấy trả lời
    không thấy chìa khóa đâu
    không thấy đói
    không biết mặc gì
    không biết học ngành gì
    không biết anh ấy có thật lòng
    không biết mai có mưa không
    không muốn đi họp
    không muốn ăn rau
    không muốn cưới sớm
    không muốn gặp người yêu cũ
    không muốn nói chuyện với sếp
    không muốn sống ở phòng trọ này nữa
    không muốn sống xa mẹ
    không ngủ được vì cà phê
    không ngủ được vì hàng xóm hát
    không ăn được cay
    không còn vé
    không còn yêu anh ấy nữa
    không còn chỗ trong vali
    không còn thời gian
    không còn gì để mặc
    không ai nhắc em họp
    không ai ăn hết cái bánh
    không ai đón em ở ga
    không ai rủ em đi chơi, chán
    sao em hay mơ thấy nước
    sao em xui vậy
    sao em mập hoài
    sao em không có người yêu
    sao anh ấy im lặng
    sao mẹ không thích anh ấy
    mệt quá, nghỉ chút
    mệt quá đi thôi, mai nghỉ
    mệt vì thức khuya
    mệt đầu quá, nghe nhạc gì
    buồn vì trời mưa
    buồn vì đội thua
    buồn vì bạn thân đi du học
    buồn ngủ quá
    buồn quá, đi ăn gì không
    khóc vì phim
    khóc vì vui
    đau chân vì giày cao gót
    đau bụng vì ăn ốc
    đau lòng khi thấy giá vàng
    chán ăn mấy hôm nay vì nóng
    chán cơm nhà
    chán thứ hai
    chán cảnh chờ đợi
    chán nghe sếp nói
    cuộc đời em năm nay có gì mới
    cuộc sống ở quê bình yên
    cuộc sống sau cưới thế nào
    đời là bể khổ, ăn kem cho vui
    đời em có mấy mối tình
    sống ở đâu cũng được miễn có anh
    sống lâu lên lão làng haha
    sống chậm lại cho khỏe
    em thích sống ở biển
    em muốn sống tới 100 tuổi
    em yêu cuộc sống này
    chết cười với con mèo
    chết rồi, em quên nồi cơm
    chết, em trễ học
    chết dở, quên ví
    mệt muốn chết mà vui
    đẹp muốn chết
    vui muốn chết luôn á
    hồi hộp muốn chết
    thích muốn chết mà làm bộ
    ngon chết đi được
    nhớ anh chết đi được
    ghét anh ta chết đi được
    lá tháp nghĩa là gì
    lá treo ngược nghĩa là gì
    cúng ông bà cần gì
    ngày giỗ mẹ em nấu món mẹ thích
    bà mất rồi mà em vẫn để ảnh bà trên bàn
    đi viếng đám tang nên mặc gì
    ma có thật không
    thần chết trong phim đẹp trai ghê
    chào bạn, 3 giờ sáng rồi mà em không ngủ được vì mai phỏng vấn. em cứ nghĩ mặc gì và nói gì. bạn xem có suôn sẻ không
    từ khi tôi mất việc tôi được hai chỗ mời, một ở Hà Nội một gần ba mẹ. vợ tôi muốn ở lại đây. nên chọn chỗ nào
    con em bốn tháng, cưng lắm, mà em buồn ngủ tới mức bỏ điện thoại vào tủ lạnh. bao giờ bé ngủ xuyên đêm
    tôi 74 tuổi, chồng mất hồi tháng mười, con cái ở xa. tôi nuôi con chó nhỏ cho vui có hợp không
    con gái tôi 15 tuổi, dạo này có bạn trai, nói về nó suốt. có bình thường không
    bà mất năm ngoái để lại bộ bài tarot. em dùng được không
    cho em hỏi bài chuyện công việc
    người yêu cũ có tới đám cưới em không
    ba mẹ hay cãi nhau vì tiền, em căng thẳng
    em cứ xin lỗi mọi người hoài, làm sao bớt cả nể
    mới mua dao cạo, râu gọn hẳn
    em vấp chân, không sao
    ăn kiêng ngày thứ 10, nằm mơ thấy bánh mì
    giảm 2 ký mà đói suốt
    ráng bình tĩnh trước kỳ thi
    không chịu nổi thêm một ngày nóng này
    làm sao quên người cũ nhanh
    rút trúng lá Death cho mối quan hệ mới, làm sao đây
    lá Death ra ba lần tuần này, muốn nói gì
    Death là có hay không
    tò mò anh ấy quen ai
    mệt rã rời sau ca đêm
    buồn ngủ tới mức bỏ muối vào cà phê
    mệt vì chỉ mình em dọn nhà
    ông đã mất về trong mơ mỉm cười
    ông mất đúng sinh nhật em, có xui không
    năm nào em cũng thắp nến cho mẹ
    anh em mất hồi nhỏ, thỉnh thoảng em vẫn nói chuyện với anh
    dì trên trời có biết em có con rồi không
    việc nhiều quá, sếp giao ba việc một lúc
    hôm nay khóc ở công ty vì bị sếp la
    ghét việc mà lương cao
    nghỉ việc khi chưa có chỗ mới được không
    công ty sắp cắt người, có em không
    ngán chuyện đồn ở công ty
    hôm nay không muốn gặp ai, muốn nằm thôi
    ba nhảy mà em ngại muốn trốn
    muốn thoát nhóm gia đình haha
    em trai không ra khỏi phòng vì game mới
    bạn em nhắn dài cảm ơn vì bữa tiệc
    mẹ cứ giục cưới
    tặng gì cho bạn vừa mất ba
    độc thân em thấy ổn, còn mừng nữa
    trong tủ lạnh không có gì
    ngày nào cũng ăn món đó
    não mệt rồi, cần trà sữa
    thi rớt, nói sao với ba mẹ
    nhiều năm rồi em không vui ở công ty này
    cầu cho em thi tốt, em đi học đây
    chia tay hay cho anh ấy cơ hội nữa
    trả góp xe còn hai tháng
    đêm nào em cũng khóc vì phim Hàn
    muốn ngủ thật dài sau tết
    trăng đêm nay đẹp ghê
    mèo em đi lạc, có về không
    em đang nhạy cảm, chắc sắp tới tháng
    tối thứ bảy một mình buồn ghê
    nhớ hồi nhỏ quá
    3 giờ sáng chưa ngủ, tại uống nhiều cà phê
    4 giờ sáng con lại dậy
    không biết sao viết cái này, chán thôi
    chưa kể ai nghe nhưng em thích bạn thân
    không ngủ được vì mai phỏng vấn
    hồi hộp cho ngày mai, không biết có suôn sẻ không
    chồng tôi mất hai năm rồi, giờ có người muốn làm quen, được không
    chồng tôi mất năm ngoái, có nên bán nhà
    vợ tôi mất rồi, các con bảo tôi đi du lịch
    con cái ở xa, muốn nuôi mèo cho vui
    tôi góa chồng, muốn học khiêu vũ
    mẹ trên trời có biết em lấy chồng rồi không
    dì đã mất chắc thích cái váy này lắm
    anh em mất sớm, tết nào em cũng ra thăm mộ
    ba đã mất thích bài này lắm
    em hay nói chuyện với ảnh chồng đã mất khi nấu ăn
    mơ thấy dì đã mất cho bánh
    được thừa kế nhẫn của bà, có may không
    đang dọn nhà của ông, buồn ghê
    đám tang thứ hai, mang hoa gì
    ba bạn em mất, viết thiệp gì
    ba mẹ cãi nhau hoài, làm sao để khỏi bị kéo vào
    ba mẹ sắp ly hôn, em ở với ai
    em hay xin lỗi quá
    khó từ chối người khác quá
    vấp té, đau mà không sao
    té mà không nặng
    dọn nhà một mình mệt quá
    ở nhà chỉ có em nấu ăn
    cuối tuần không muốn gặp ai, muốn xem phim
    hôm nay lười nói chuyện, đang bực
    muốn trốn khi ba nhảy
    con gái tôi có bạn trai, lo quá
    con tôi nhuộm tóc xanh
    em trai cho em máy game cũ
    bạn em cảm ơn vì bữa tiệc
    ngày cuối đi học!
    ngày làm cuối trước khi nghỉ lễ
    ngày may mắn của em tuần này
    hồ không sâu đâu
    mua dao cạo cho ba
    không chắc em tới đúng giờ
    bye, thứ hai gặp
    không ai cần ba cái xe
    bà em già mà vui tính
    cầu cho em thi bằng lái đậu
    tới lượt em nấu ăn
    tới lượt em chọn phim
    chỉ mình em tới trễ
    lá này lặp lại hoài là sao
    độc thân cũng vui mà
    sắp tới tháng nên em cáu
    người yêu cũ thành kỷ niệm rồi
    mai ra mộ ông, mang hoa gì
    phim tử thần hài ghê
    xác trong phim nhìn giả ghê
    tháng sau dọn nhà
    muốn chuyển thành phố khác
    đủ rồi, đừng bỏ thêm ớt
    tập 20 phút mỗi ngày là đủ
    em còn hai ngày phép
    mèo làm em tỉnh giấc
    muốn ngủ thêm chút
    mong đây là việc cuối hôm nay
    muốn thôi ăn ngọt
    ảnh cũ xóa hay giữ
    xóa lịch sử điện thoại thế nào
    em không trả lời là em ngủ rồi
    em về trước có ai giận không
    em hứa ăn kiêng mà không nổi
    em nói dối là thích món quà
    mỏi tay vì đánh cầu lông
    cắn phải lưỡi chảy máu
    muốn bổ dưa hấu
    muỗi cắn ngứa tay quá
    em nghiện cà phê
    mười ngày không mua sắm rồi hôm nay lại thua
    dao rọc giấy đâu rồi
    em sợ kim tiêm
    em sợ chỗ cao
    cứ ra ban công là em tưới cây
    thấy mèo là muốn vuốt
    mai muốn chạy bộ sáng
    muốn lặn ngắm san hô
    yêu là cảm giác thế nào
    mua thuốc chuột ở đâu, bếp nhiều chuột quá
    dao cùn rồi
    đứt dây giày
    không ai tin em 40 tuổi
    người ta tưởng em học sinh mà em đi làm rồi
    em chuyển đi chắc anh ấy mới tiếc
    cho anh ấy tiếc khi thấy em đẹp lên
    mẹ chồng khen em nấu ngon
    con đang ở nhà bà
    làm mẹ đơn thân mệt mà tự hào
    tiền chợ thiếu, tính sao cho đủ
    được mùa rồi
    quán đông khách, mừng quá
    bị lừa 50 nghìn trên mạng
    luận văn không xong, nhức đầu
    rớt một môn
    bị từ chối, quê ghê
    bị chia tay qua tin nhắn, tức ghê
    anh ấy chặn em, sao vậy ta
    sinh nhật bạn trai tặng gì
    hôn phu em theo cung thì thế nào
    ba ơi chờ con ở sảnh nha
    sắp gặp nhau rồi, em đang trên đường
    20 tuổi nên làm gì
    em có chị gái
    nhà em ở Huế
    mẹ em khó tính
    ba em ít nói
    em là con giữa
    người em mệt hết
    đầu em nhức quá
    bụng em đau
    mắt em mỏi vì nhìn điện thoại
    em thiếu ngủ
    việc em chất đống
    bài tập nhiều quá
    hôm nay xui ghê
    lòng em trống trải từ khi chia tay, bao giờ gặp người mới
    tối nay ăn gì
    tối nay xem gì
    tối nay mưa
    mai thứ mấy
    mai có họp
    sao anh ấy thay đổi
    sao em dễ khóc
    sao giá thịt tăng
    thật lòng thì sao anh ấy không gọi
    soi gương thấy giống mẹ ghê haha
    chắc em sắp cảm
    mẹ ơi con xin lỗi con làm vỡ bình
    vali nặng quá, bỏ lại gì
    không muốn sống ở thành phố lớn, về quê hợp không
    em nghĩ tới lúc báo tin có bầu cho mọi người
    các con ngủ rồi, tới giờ xem phim
    4 giờ sáng cho con bú mà đọc tử vi
    anh họ xuất ngũ về, đi ăn mừng
    già quá để đi bar
    chồng chạy thận, ăn món gì tốt
    thứ năm sơn nhà
    vay mẹ 200 nghìn, chắc bị la
    một tuần anh ấy đã quên em, làm sao để thôi quan tâm
    tim em rớt khi anh ấy cười
    bỏ đường ngày thứ ba, ghét quá
    giấu quà dưới gầm giường
    em đáng được nghỉ phép
    xe mới bị trầy
    xem công việc của em trai em với
    hôm nay em ôm anh ấy lần đầu
    mèo em ghét sofa mới
    đây là chia tay hay anh ấy sẽ quay lại
    em tới sinh nhật ông đây
    rút bài xem sự nghiệp em
    kiếp trước em có tốt không
    ngán mưa, muốn ra biển
    ngán bị hỏi bao giờ cưới
    k ai xach do giup e
    ai cung khen toc moi
    bạn em nói sắp nghỉ hè rồi mua đồ bơi
    ba vui hẳn từ khi về hưu
    vợ tôi cười vì ảnh chế
    con tôi mệt là chỉ ăn mì
    bạn gái gửi ảnh hình xăm
    làm sao thuyết phục chồng nuôi chó
    tới lượt em xếp hàng
    máy tính em bị lỗi
    ghi tên em vào danh sách khách
    không được mời sinh nhật, tủi ghê
    sao em phải vào lúc 7 giờ
    em không xin thêm phô mai
    đi bộ mệt hơn chạy
    chồng nói đi du lịch đi, em nghĩ ừ
    con lớp 5 rồi, nhanh ghê
    mệt hoài, chắc thiếu sắt
    hôm nay sinh nhật con chó đã mất của em
    lá Death ngược về sức khỏe nghĩa là gì
    tò mò cách ăn kiêng mới, có hiệu quả không
    đồng nghiệp nghỉ hết, em thấy bế tắc trong công việc
    chiều chủ nhật nào em cũng buồn
    tìm chỗ vắng để đọc sách
    chuẩn bị đồ đi đám cưới rồi
    sao người xấu cứ thành công
    tiệm nào cũng đóng cửa
    b trai đi vắng, e ngủ ko ngon
    hom nay hong mun gap ai, mun nam thoi
    e bán xe đạp rùi
    e sợ a ấy giận
    toi nay tu tap tren san thuong dc k
    vui mún chớt lun á
    e bé cuối cùng cg ngủ
    a ay con giu thu cua e k
    e bo thuoc la r
    e mun bế cháu e
    doi qa muon chot
    cho e mo co song dc hong
    mun bít tháng sau thế nào
    hoi hop cho ngay mai, hok bik co suon se hok
    ba mat nam ngoai de lai bo bai tarot. e dung dc hok
    e ten la lan
    k mun gap ng yeu cu
    bực con b, mun chặn nó luon
    hong sao, sắp nghỉ lễ rùi
    xau ho mun chot
    me toi cu mun theo toi di cho
    met mun chot ma vui
    sao no dc thang chuc ma hok phai e
    me dang dc di du lich
    a ay khong quay lai thi e tim ng khac
    hoi cau cuoi r e di ngu
    ng yeu cu coi nhu chot rui
    ko mun song ở phòng trọ này nx
    chớt rùi, e quên nồi cơm
    thi rớt, ns sao vs pa mẹ
    mai e hong di lam
    k mun song chung vs bo me chong
    e có đậu ko
    tói nay em ns chia tay
    e di ngủ đây
    ghen tị vs ng ăn nhiều k mập
    hok mun o bua tiec nay
    ko co ca phe mik sog ko noi
    chan wa, ns chuyen vs e di
    e viết xong bài luận r
    ko muốn đánh thức e bé
    chờ con ngủ r e mới xem phim đc
    có chet e cũg k tha cho nó
    me ns con gai phai bit nau an
    tay e mỏi vi xách đồ
    e trai e mê game
    e vap chan, ko sao
    họp chán wa chời
    sao mk chua dc thang chuc
    ko, e hok hoi cai do
    choi nong the nay du rui
    chet rui nguoi ta di dau
    e mun nghỉ việc
    e ns dối e gái, hối hận
    k bit sao viet cai nay, chan thoi
    cắt liên lạc vs a họ rùi
    trước khi ngủ a ấy có nghĩ đến e ko
    e mun cắt tóc
    yeu a ay chet di dc
    em hong bit lam j voi doi minh
    tuổi này còn ở vs pa mẹ, bh có nhà
    sao e buong the, cac vi sao ns j
    e goi ma k dc
    that ra e tra tien cho a ta de lam j
    từ khi a ấy có việc mới tụi e ít gặp, có nên ns hok.
    tò mò mún chết ko biết anh ấy nghĩ j
    sep moi co tin dc hok
    e k tra loi la e dang tam
    có nên buông a ấy k
    ns với a ấy là e giết chị đấy haha
    lanh qua hong mun day
    tiền nhà trả r, mèo gửi e gái, di biển thôi
    qua cho ng nhu a ay thi mua j
    chắc e mập r
    tuần này nặng nề, các vi sao ns j
    đồng nghiệp ns e dễ thương
    chi phi song cao qa
    khoc ca dem vi a ay, a ay co goi ko
    ở công ty k ai nghe e ns
    e xếp sách gọn rùi
    con tuoi teen hong chiu ns chuyen vs toi
    b cung lop ns thich e
    ngừng thuốc dc hok
    giúp e dc không
    me e nau an ngon nhat
    ng ta tuong em hoc sinh ma em di lam r
    áo này trả lại đc hok
    đắt mun chớt
    ko con j de mac
    k mún cưới sớm
    e chia tay b trai rùi
    a e mất hồi nhỏ, thỉnh thoảng e vẫn ns chuyện với a
    hok ai tin e 40 tuổi
    an j cug dc
    b e giận, e phải làm gì
    b gái sắp di a
    đói bụng mun chet
    mai k mun di hoc
    cho con gái di chơi một mk đc k
    e sợ e gái e lấy ông đó
    yeu mn ng, ngu ngon
    ko mún nấu ăn
    a trai e choi nhac
    b la ng dau tien e ke, e co bau r
    mơ thấy ng chớt cho tiền là điềm j
    có ng trên mạng ns cung e xui
    hnay nhảy dù dc hong
    mệt đầu wa, nghe nhạc j
    e buong dc a ay roi, nhe ng
    chet, e trễ học
    con trai em k mun di học
    chú e từng di bộ đội
    mun xoa so cua a ay
    anh ấy hok mún gặp bố me e
    bh e chết
    mấy đứa nhỏ làm e mún bỏ nhà di haha
    chu nhat vua chon cat co e, co co nghe e cau nguyen hong
    rút đc tower ngược, rùi sao
    uoc j e giau
    toan qa suc vs e
    bh con moi dc ve que, con nho com me
    a ấy hạnh phúc vs ng khác rùi, bh e quên đc
    minh hok mun sog chung nha vs me chong
    hong đối mặt nổi vs me chồng tết này
    không mun di họp
    mún di theo bạn di chơi
    pa me k cho em di choi xa
    em cung su tu va e mun hoc nhay, co loi khuyen nao ko
    bh e moi co ng yeu, e cho lau rui
    e mún bik
    nhin a ay la tim dap nhanh, co phai yeu k
    e ghét công việc của e
    thui t hok mun lam bai tap dau
    e mun sog lau
    dong nghiep hok thich e
    b thân e sảy thai
    ve cua e b lay di, e benh rui
    a ay co nho e ko
    mun khóc vi cảm động
    a ay hong cho e gap ban
    kiep truoc e la ai
    tui e con co hoi hok
    hok có mèo e sốg hok nổi
    e trai ăn mất bánh, mún giết nó luon haha
    b e nhắn dài cảm ơn vi bữa tiệc
    pa ns hong có đồ di ăn cưới
    ng e thương ở xa
    ghen mun chớt
    met qa di thoi, mai nghi
    cay nha e heo wa
    a ay co thich e khong
    tat den gium e di
    mai e ko can xe
    e thua rui, buon ngu wa
    hok co ca phe la e khong sog noi
    vo toi ns mun nuoi meo
    a ấy làm e đau mà e vẫn yêu
    lá bài cái chớt nghĩa la j
    người e thích hnay cười vs e
    ns với pa la con về trễ
    e ko ở lâu được, e có họp
    a ay buong tay em ra, nghia la j
    mot tuan la a ay quen
    b có tin kiếp sau k
    lá death ngược nghĩa la j
    bik j thi nhan e
    bài ns hong thì e ở một mk cg đc
    ghét a ta chet di được
    chồng còn thương e hong
    tói nay ăn j
    mun thui an ngot
    cảm ơn vì mn kỷ niệm, ng yêu cũ nhắn z la sao
    xấu hổ mun chết luon
    mún khóc vi hành
    mún di chơi
    e mun di theo chồng vào sài gòn
    di bộ thui cũg mệt
    pa em mun di cau
    hong mun yeu ai
    dao nay em hok giong e
    mun thui cai nhau
    ng sog lau co tuong j
    ko nhớ đêm qua mơ j
    b cùng bàn hay nói chuyện vs em, có thích em k
    cho em thôi nghĩ về a ấy dc hong
    tói qua e nướng cá
    e có nên nhắn trước hok
    mệt mỏi vi chờ a ấy
    e yêu cuộc song của e
    con cái lớn hết rồi, tôi mún mở quán, đc hok
    giờ a ấy có nghĩ đến e hong
    e ko tìm thấy điện thoại
    con mun len sai gon vs pa
    cuoc song cua e co thay doi ko
    co ay con tinh cam vs e k
    buồn wa, di ăn j hong
    mac do di phong van dc ko
    cai j cug dat
    xấu hổ wa mun độn thổ
    hôm nay em ôm các con, lớn hết rồi
    em nắm tay anh ấy lần đầu
    em nấu món cả nhà thích tối nay
    mật khẩu em quên hết
    em chỉ chồng xài máy giặt
    bạn em cưới hết rồi, kế tiếp là em
    app bị lỗi
    gạch sữa khỏi danh sách đi chợ
    đây là từ chối hả
    chắc anh ấy không muốn
    sẵn sàng đi chơi
    lối ra bãi xe ở đâu
    hôm nay tiệm nào cũng đóng
    5 giờ mà ngoài trời tối quá
    cứu em, em thua bài rồi
    em chọn đồ đi hẹn hò rồi
    em soạn đồ cho ngày mai rồi
    em đáng có đôi giày này
    bạn gái gửi ảnh xe nó
    vợ tôi khóc vì cắt hành
    ba không chịu đi nha sĩ
    con tôi đánh trống cả ngày
    em trai đập cửa nói em phiền
    làm sao rủ bạn đi cùng
    em thành công rồi anh ấy mới hối hận
    đi bộ mệt hơn đi xe đạp
    nấu khó hơn ăn
    không chờ nổi nữa, mai đi chơi rồi
    không ăn nổi nữa, no quá
    em ổn, cảm ơn
    giúp em chọn váy
    giúp em làm bài tập
    nói với em gái đừng ồn
    nói với mẹ là em về trễ
    con làm vỡ chén, xin lỗi mẹ
    em báo tin vui cho ba mẹ rồi
    em vay bạn ít tiền
    em tới nhà ông chơi
    em đứng xếp hàng
    khách mời đám cưới có ai
    bạn không mời em, em tủi
    thêm đá hay không đá
    chắc em thiếu máu
    em không muốn thức dậy đi làm mai
    app này để làm gì
    không ai thấy giày mới của em
    mệt vì mua sắm
    em chỉ muốn ngủ, chúc ngủ ngon
    ngày nào em cũng mong là thứ sáu
    mua cái xe đó là sai lầm
    em muốn nhảy lên vì vui
    tối qua em đứt tay vì lon
    em nghĩ về đồ ăn nhiều hơn mọi thứ
    đừng nói ai nhé, em có bầu
    mưa thì có ai tới tiệc em không
    sợi dây chuyền là quà cho bạn thân
    cảm ơn, chúc bạn một ngày vui
    bạn gái đi làm quên điện thoại
    em 17 tuổi, mong tới 18 ghê
    chồng em là lính, tết có về không
    em mới làm mẹ, buồn ngủ suốt
    cô em bị ung thư, chữa trị tốt lắm
    ngập trong quần áo bẩn
    cuối tuần các con ở với ba, em chán ghê
    bà em cứ hỏi bao giờ em cưới
    bạn em đăng ảnh cưới trên ig
    con trai tôi gãy tay vì đá bóng
    chị em năm ngoái mổ, giờ khỏe rồi
    chú cô đơn từ khi thím mất, làm sao cho chú vui
    lá cái chết nghĩa là chia tay hả
    bao giờ mới hết mùa mưa
    hỏi bài giùm em có nên chuyển nhà không
    bao giờ em hết nợ
    em đáng được hạnh phúc mà
    ghét thứ hai ghê
    lại đầy bụng
    không có người yêu cũ em sống tốt hơn
    em sắp đi du lịch và không ai cản được
    bóng đá em kệ
    muốn ngủ quá trời
    muốn ăn pizza thật đó
    đăng xuất thế nào
    em viết thiệp mời cho mọi người
    đừng khóc, phim thôi mà
    sắp tới em hết độc thân
    mai em ở biển rồi
    không tìm ra đôi vớ nào
    chạy bộ đau gối quá
    em áy náy vì nói nặng với mẹ
    ba mẹ chắc tự hào
    khóc hoài, phim buồn quá
    máy giặt quay hoài
    điện thoại hỏng quá rồi, không sửa được
    ai nói gì em cũng kệ
    hồi nãy em ra siêu thị rồi về không mua gì
    họ chê em lùn
    không ai hiểu giọng quê em
    mất chìa khóa, mất luôn kiên nhẫn
    nhớ chồng, anh ấy đi công tác
    đêm nào em cũng cầu điểm cao
    trời thế này thà ở nhà
    hết chịu nổi cái nóng này
    người chết có về trong mơ không
    mất ba, đá nào giúp nguôi ngoai
    việc căng quá, em hoảng khi thuyết trình
    đang ăn kiêng mà thèm bánh
    ông đã mất có ưng hôn phu của em không
    ngày nào em cũng mong anh ấy nhắn
    ngày nào em cũng mong có lương
    ngày nào em cũng cầu may mắn
    em nghĩ về anh ấy suốt
    em không muốn dậy sớm đi học
    em không muốn thức dậy lúc trời lạnh
    em 17 tuổi, muốn ở riêng
    em 16 tuổi, yêu được chưa
    sắp cưới rồi và không ai cản được em
    sắp chuyển nhà rồi
    chị em khỏe rồi
    mẹ em mổ xong khỏe rồi
    năm ngoái em đi Nhật
    muốn ăn quá đi
    muốn về quê quá trời
    em viết thư tình cho anh ấy
    họ chê em nói nhiều
    họ nói xấu em ở công ty
    hôm nay ông tròn 90 nếu còn sống
    ma không đáng sợ, hóa đơn mới sợ
    cây chết rồi mà mọc lại
    cá chết rồi, con em đòi nuôi chuột
    việc ngập tới cổ
    điên đầu với tụi nhỏ
    lo đám cưới nhức cả đầu
    mai em bắt đầu ăn kiêng
    ăn kiêng làm em cáu
    tết xong lên ký
    ăn mỗi rau buồn ghê
    chưa ăn sáng nên run tay
    mệt mà không ngủ được
    mệt với lý do của anh ta
    mệt, chúc ngủ ngon
    mẹ sinh đôi đây, mệt rã
    buồn ngủ cả ngày, sao vậy
    không muốn ra khỏi giường, ấm quá
    không muốn ra ngoài tối nay
    không muốn ế tới 40
    không muốn chọn nhầm chồng
    không muốn làm anh ấy buồn
    không muốn có con, có sai không
    muốn kết thúc cuộc gọi mà anh ấy nói hoài
    muốn nghỉ chơi với nó
    chia tay sao cho êm đẹp
    muốn nhảy xuống hồ bơi
    mèo em nhảy từ ban công xuống, may không sao
    giật mình vì điện thoại reo
    dao cùn cắt thịt không đứt
    tự cắt mái xấu ghê
    giấy cứa đứt tay
    em xăm ở cổ tay
    cổ tay đau vì gõ phím
    đùi đau vì tập squat
    sẹo mổ khô rồi
    thuốc dị ứng làm em buồn ngủ
    thuốc uống trước hay sau ăn
    không ai ưa sếp mới
    không ai báo em có họp
    không ai hiểu hợp đồng này
    không ai trả lời thiệp mời của em
    ai cũng được nghỉ trừ em
    ai cũng quên sinh nhật em, hơi buồn
    ai cũng nhảy giỏi hơn em
    đi tiệc em thấy mình vô hình
    bạn bè đi chơi không rủ, em tủi
    thấy mình ngốc vì tin anh ta
    phim hết thấy trống trống
    ăn bánh xong thấy có lỗi
    thấy dậm chân tại chỗ ở công ty, có lời khuyên không
    đang kẹt xe
    em dở chuyện chào tạm biệt, hay khóc
    cơ hội cuối mua vé
    điếu thuốc cuối, em bỏ thuốc đây
    tối nay hẹn hò
    tối nay ăn mừng
    mai là ngày quan trọng
    mai em tháo niềng
    mong tới mai ghê
    chồng tương lai em thế nào
    anh ấy có nghiêm túc không
    sợ tương lai mà cũng háo hức
    sợ bay một mình
    sợ mèo đi lạc
    sợ anh ấy từ chối
    lo mẹ mổ
    con buồn vì đội thua
    con khóc vì bóng bay bay mất
    con em nhút nhát, có bạn không
    bạn em buồn vì chia tay, làm sao cho nó vui
    bạn em đang ly dị
    bạn em mất việc, nấu gì cho nó
    anh em nằm viện vì gãy chân
    mẹ em buồn từ khi về hưu
    ba em cứng đầu
    không hiểu sao t còn thức
    có đồ ăn vặt, có phim, đủ rồi
    bạn sẽ nói gì với người không trả lời tin nhắn
    càng ngày càng khó tìm vé rẻ
    em thấy như cả nhà chờ em cưới
    cứ điện thoại reo là mẹ chồng
    em sợ gián, chồng em cười
    anh ấy nói yêu em sau hai tuần, có nhanh quá không
    lại rớt bằng lái, sao nói gì
    cả nhóm đi nghỉ, em làm một mình
    không muốn 30 tuổi mà chưa có nhà
    em đây nữa nè, rút bài giùm em
    đang muốn mua giày kinh khủng
    em hái hoa ra mộ bà
    em trai hỏi cung hoàng đạo là gì
    em mở cửa sổ vì nóng quá
    chỗ yên tĩnh duy nhất trong nhà là phòng tắm
    con chó em chết tối qua, nó 14 tuổi, cả nhà khóc
    mẹ sẽ khóc ở đám cưới em
    con tôi có đậu không
    55 tuổi, đang học đàn
    tòa xử ly hôn xong tôi đi ăn mừng
    giá mà mạng nhanh hơn
    muốn ngủ mà chưa cho mèo ăn
    bạn em nói rớt là nó học lại
    ông thì thầm bánh cứng quá
    chồng nhắn "mua sữa nhé" mà em quên
    bạn cùng lớp gửi ảnh mèo rồi chúc ngủ ngon
    con không ăn rau
    làm sao hỏi em trai có người yêu chưa
    tử vi nói đi xa, đi đâu nhỉ
    thôi, học mệt rồi
    cho em ra khỏi nhóm này
    cả nhà có mình em không biết hát
    nhịn ăn 16 tiếng, đói ghê
    bye, xe buýt tới rồi
    hôm nay tới đây thôi, cảm ơn
    em không cần chú ý, em cần tăng lương
    mai em bay, hôm nay xếp đồ
    không tiền đi chơi, chờ thưởng
    sao mẹ la hoài
    em muốn cho quần áo cũ trong tuần này
    bác em mất vì đau tim, em còn sốc
    nhớ vợ đã mất, thứ hai là kỷ niệm ngày cưới
    rút trúng lá death, hoảng quá, giải thích giùm em
    tò mò cô ấy đồng ý không
    công việc này vắt kiệt em, cần đổi không khí
    ăn kiêng chẳng vui
    ông yếu rồi, cả nhà hát cho ông nghe
    em bé trong phim mất, em tắt tv luôn
    muốn ngủ trưa mà mẹ đang nấu cơm
    muốn đi chơi từ khi chuyển nhà
    muốn ngủ trưa mà con chó cứ nhìn em
    cơm lại khê sau khi gọi cho ba
    nghĩ tới chuyển nhà mỗi lần nhìn số dư
    nhớ người yêu cũ mà chưa cho mèo ăn
    muốn ăn mà mai còn đi làm
    muốn việc mới mà lỡ mua vé ca nhạc rồi
    muốn đi chơi mà mai còn đi làm
    muốn ăn mà mẹ đang nấu cơm
    nghĩ tới chuyển nhà mà ở trường không ai biết
    cơm lại khê từ khi chồng đổi việc
    đói ghê từ khi chuyển nhà
    muốn việc mới mỗi lần ăn xong
    hồi hộp mà phải đón con
    muốn đi chơi mà tuần sau chị em cưới
    nhớ người yêu cũ mà mai còn đi làm
    ghét thứ hai mỗi lần nhìn số dư
    nhớ người yêu cũ mỗi lần ăn xong
    em mệt mà tiền nhà chưa đóng
    ghét thứ hai mà phải đón con
    lười nấu ăn mà thứ sáu thi
    cơm lại khê mà mới thứ ba
    đói ghê khi ở một mình chủ nhật
    muốn ngủ trưa khi ở một mình chủ nhật
    ghét thứ hai mà chưa cho mèo ăn
    nghĩ tới chuyển nhà mà mai còn đi làm
    muốn ngủ trưa mà chưa cho mèo ăn
    muốn việc mới mà tuần sau chị em cưới
    cơm lại khê trong khi cả nhà xem tv
    muốn ăn mà con chó cứ nhìn em
    em mệt mà thứ sáu thi
    hồi hộp sau khi gọi cho ba
    muốn việc mới mà phải đón con
    ghét thứ hai mà sếp cứ gọi
    lười nấu ăn mỗi lần ăn xong
    muốn ăn mà sếp cứ gọi
    lười nấu ăn trong khi cả nhà xem tv
    em mệt mà mẹ đang nấu cơm
    em mệt mà ở trường không ai biết
    đói ghê mà con chó cứ nhìn em
    nhớ người yêu cũ mỗi lần nhìn số dư
    đói ghê mà chưa cho mèo ăn
    nghĩ tới chuyển nhà trong khi cả nhà xem tv
    hồi hộp mà thứ sáu thi
    muốn đi chơi mà lỡ mua vé ca nhạc rồi
    lười nấu ăn mà ở trường không ai biết
    hồi hộp mà mới thứ ba
    không muốn thêm việc nữa
    tuần sau em 40, làm tiệc ở đâu
    em cắn móng tay tới chảy máu, tật xấu
    em mở lại nhật ký cũ
    em gái hỏi nhẫn mới, em nói dối
    con hỏi ngôi sao là gì
    nói với con tôi là tôi tự hào, điểm nó cao
    em không kịp nấu, đặt đồ ăn thôi
    đêm nào cũng chạy bộ ven sông
    con sông sau nhà hay ngập
    ngồi bên biển nghĩ trưa ăn gì
    ông nhờ em sửa điện thoại
    mẹ đòi nấu ăn
    vũ trụ ơi cho con đi biển
    cho con ra khỏi nhóm chat
    em nhịn ăn tối cho ốm
    em thôi ăn thịt rồi, thấy khỏe
    đừng tới sau 8 giờ, em bé ngủ
    theo em ra chợ đi
    em nói tới đây thôi, chúc ngủ ngon
    hôm nay vậy là xong
    mai em bay đi Nhật
    mai em làm, hôm nay nghỉ
    tuần này em làm bánh
    em đăng ký hiến máu
    tim em chỉ có anh ấy
    quẻ nói đi xa, mong là đi Nhật
    anh ấy nhắn "tưới cây nhé", đang công tác
    anh ấy lại quên chìa khóa
    đêm nào tôi cũng coi cửa khóa chưa
    em giấu bánh vì chồng ăn hết
    em giấu quà không cho mẹ thấy
    em lập danh sách cách tiết kiệm
    em tra google cách nấu cà tím
    ly hôn xong em học vẽ
    đội em thua thì em buồn
    anh họ mất vì tai nạn năm ngoái, em nhớ anh hay đùa
    hàng xóm mất, mang gì qua
    chú mất đột ngột, em sốc quá
    sinh con mùa nào tốt
    chết cười với clip này
    chết mê chết mệt anh ấy, làm sao đây
    cái máy chết tiệt này lại hỏng
    chết cha, quên nộp bài
    chết thật, trễ giờ rồi
    đứng hình chết lặng khi gặp người yêu cũ
    mạng chết từ chiều
    đồng hồ chết, điềm gì
    xem phim giết thời gian
    giết gián bằng gì
    muỗi nhiều quá giết hoài không hết
    chuột chết trên trần, hôi quá
    chơi game chết hoài
    nhân vật em thích chết ở tập cuối
    cá betta em chết
    gà nhà em chết hết vì dịch
    cây xoài trước nhà chết
    đường cụt trước nhà có xấu phong thủy không
    học chết bỏ cho kỳ thi này
    nhớ anh ấy muốn chết
    mệt muốn chết vì leo núi
    sợ rắn muốn chết
    ngượng muốn chết luôn á
    ăn no muốn chết
    bận muốn chết
    chờ muốn chết mà xe chưa tới
    sống ở thành phố khó ghê
    sống khỏe bắt đầu từ đâu
    chi phí sống ở Đà Nẵng mắc không
    muốn sống tự lập
    muốn sống ở quê
    muốn sống yên bình với anh ấy
    sống có một lần, mua đi
    đời em cứ vậy hoài, bao giờ đổi khác
    cuộc sống đang rối
    sống một mình cũng sướng
    chán ở ký túc xá
    mệt vì sống xa ba mẹ
    nghĩa địa gần nhà có sao không
    mộ ông phải dời, chọn ngày nào
    người chết có thấy mình không
    hồn bà còn trong nhà không
    sao em hay mơ đám tang
    mơ bị chôn sống là điềm gì
    mơ giết rắn là điềm gì
    mơ bị người ta giết là điềm gì
    mơ rơi từ nhà cao là điềm gì
    mơ chết đuối là điềm gì
    sợ già cô đơn, bao giờ em cưới
    chồng mất rồi, tái hôn được không
    em mồ côi, ba mất từ nhỏ
    mẹ bệnh nặng, em sợ mất mẹ
    cân hoài không giảm, nản ghê
    ăn kiêng khổ sở mà vẫn mập
    ăn chay mệt muốn nằm
    muốn trốn việc một ngày
    té ở siêu thị ngượng muốn biến mất
    muốn trốn họp
    căng thẳng vì việc, muốn hét
    chán việc, muốn nghỉ
    bỏ cuộc theo đuổi cô ấy
    bỏ ăn kiêng rồi
    tuyệt vọng tìm phòng trọ rẻ
    sếp đáng ghét muốn đấm
    em trai đáng ghét muốn cốc đầu
    buồn vì lời hàng xóm
    đau bụng vì ăn cay
    bị bỏng bô xe, bôi gì
    vết thương ở gối con lâu lành
    tai nạn nhỏ, xe trầy
    thà ế còn hơn quay lại với anh ta
    thà chết chứ không nhắn trước haha
    thà chết chứ không ăn khổ qua
    anh ấy nói chết vì em, có sến không
    em viết thư cho bà
    em viết thiệp cho ba
    xin lỗi làm phiền, cho em hỏi giờ mở cửa
    xin lỗi đã làm phiền buổi tối
    chó em chết rồi, con em khóc hoài
    bạn trai em trật chân tối qua
    hôm nay thế giới đẹp ghê
    sắp hết pin, chờ chút
    mẹ không biết em rớt toán
    quên mất cảm giác ngủ tám tiếng rồi
    bị bỏ, ăn kem, quên rồi
    tay em run vì cà phê
    túi này nặng quá
    không biết ăn pizza hay sushi
    con ngủ, tới giờ xem phim
    ăn hết cái bánh xong thấy ngấy
    ba cứ nói chuyện về hưu
    không ăn sáng có xấu cho ăn kiêng không
    mẹ gọi, chờ chút nhé
    tối qua lại gặp ác mộng, nghĩa là gì
    80 tuổi hôm nay, chắt làm bánh cho tôi
    làm sao về sớm mà không làm cô ấy buồn
    xỏ khuyên có đau không
    đêm nay ra lá sun thì em nhắn anh ấy
    tối qua bạn gái trật tay
    bạn chơi game sắp cưới
    tôi là giáo viên, học trò ồn vì sắp nghỉ
    em sống bằng bán hàng online
    không ngủ được, nóng quá
    mệt với luận văn rồi
    em viết thư cho mẹ ngày của mẹ
    em báo sếp thứ hai không tới, đi nha sĩ
    muốn gặp lại bà, bà ở Huế
    xin lỗi làm phiền, gửi lại link giúp em
    nghĩ tới nghỉ hè là em cười
    không dám nói chuyện với cô ấy
    9 giờ vẫn còn ở công ty
    đồ chơi hỏng, vứt hay sửa
    tối qua động đất nhẹ, điềm gì
    tưởng tượng trên núi yên tĩnh cỡ nào, thích ghê
    không cần lời khuyên, cần sô cô la
    hợp ở phố hay ở quê
    em cứ ra lá moon hoài
    em ở một mình và thích vậy
    bạn thân chuyển đi rồi
    vợ mới sinh, tụi em thiếu ngủ
    chú mất để lại đồng hồ
    ngày nào cũng dậy 5 giờ, buồn ngủ
    rút bảo hiểm mua nhà được không
    tiền tiết kiệm đủ cưới chưa
    anh ấy nói chết vì em cũng được, có lố không
    bà yếu lắm, về ngay hay để mai
    sao người tốt chết trẻ
    mèo chết rồi, con em hỏi nó ở đâu
    ngán ăn kiêng quá
    người chết có gửi dấu hiệu không
    tháp, death, devil ra cùng lúc, xui hả
    trả góp xong, nhẹ người
    bạn cùng phòng ngáy, ba ngày không ngủ
    ai lấy sofa cũ không, cho không
    tuần này cắt tóc có tốt không
    mẹ cứ gọi về thực đơn đám cưới
    tụi nhỏ thức đêm hoài, bao giờ hết
    thứ hai em mổ, có suôn sẻ không
    tỉnh dậy bị cứng cổ
    em thương nhà mà năm ngày tết là đủ
    làm sao nói với ba mẹ là em có bầu
    chỉ cần một người khen em đẹp
    tay có vết mèo cào, có thành sẹo không
    báo thức không kêu, lỡ tàu
    sinh nhật 30 của bạn thân tặng gì
    cứ nghĩ về chỗ làm ở Đà Nẵng
    trị liệu giúp em nhiều lắm
    đứa 12 tuổi có cần điện thoại không
    bạn thân không trả lời từ hôm qua, em nói gì sai hả
    ông lì xì cho từng cháu
    ghét là mình vẫn còn thích anh ta
    nóng lòng được làm dì
    ho vậy có cần đi bác sĩ không
    tìm vé rẻ đi Phú Quốc
    mệt. con đang sổ mũi
    không ai tin em gặp anh ấy trên tàu
    bài nói hết một chu kỳ, là hợp đồng làm việc hả
    nhà của bác đã mất đang bán, có nên mua
    lá death chắc nói về ăn kiêng của em haha
    uống nước ép giảm cân mà thèm cơm
    bao giờ mới thôi nhớ ba, ba mất năm 2019
    công việc điên rồ, ba người nghỉ
    khóc trong siêu thị vì nghe bài hát cũ
    đám tang hàng xóm lúc mười giờ, mặc đồ đen hả
    tò mò ai gửi hoa
    chuột hamster già rồi, chuẩn bị cho con thế nào
    anh ấy làm vỡ tim em và cái ly em thích
    đôi lúc muốn xách balo đi Đà Lạt
    mệt vì hết tiền
    sếp nói em dễ thay thế, đau ghê
    xe cấp cứu chạy hoài, gần bệnh viện
    quên mã thẻ, ra ngân hàng mang gì
    phòng em im lặng từ khi em gái đi học xa
    muốn được ôm rồi ngủ
    hết đường rồi, bản đồ chỉ sai
    khói bếp hàng xóm bay vào nhà
    giá mà đề thi dễ
    giá mà tàu chờ em
    giá mà pizza tới sớm
    mồ hôi như tắm
    cả nhà bị covid, ho hết
    nóng lòng được làm cậu
    nóng lòng ra biển
    quên tên người ta, ngại ghê
    không cần bác sĩ, trà nóng thôi
    không cần trị liệu, cần đi chơi
    nói em đừng mua đi
    cản em trước khi em đặt hàng
    nói chuyện với em trong lúc chờ xe buýt
    cần một lý do để tối nay khỏi tập gym
    thêm một email nữa là xong việc
    màn hình điện thoại vỡ nát
    từ khi cô ấy chuyển đi em chỉ muốn qua thăm
    em hay nói chuyện với cây
    chỗ ngồi của em cạnh cửa sổ
    bạn chỉ là nhân vật mà vui ghê
    mai em nhắn nữa nhé
    em xóa lịch sử web rồi
    em đọc sách lúc mọi người ngủ
    dậy trước mặt trời mọc để đi câu
    hoàng hôn ở biển đẹp ghê
    hôm nay em ăn nhiều quá
    sáng nay uống cà phê với mẹ
    em cho mèo ăn hai lần, quên mất
    quà nào hợp với mẹ
    balo nặng quá
    có người ngoài hành tinh không
    giao nhầm hàng, trả lại thế nào
    hoàn tiền vé được không
    hàng xóm đánh trống ban đêm, cứu em
    bạn trai quên ngày kỷ niệm
    bạn thân ly hôn khóc hoài, giúp sao đây
    khóc khi con đi học xa
    căng quá quên luôn sinh nhật mình
    ở công ty như cái máy
    đếm ngày tới lương
    ghét mùi bệnh viện
    thăm bà ở viện, bà cười hoài
    lạc trong nghĩa trang tìm mộ ông
    viết gì trên vòng hoa cho ba đồng nghiệp
    không còn đường nào ngoài cao tốc, kẹt xe
    phòng trống, có nên cho thuê
    mèo cào tay, bôi thuốc gì
    vết trầy này có để lại sẹo không
    lỡ chuyến tàu rồi
    tò mò không biết có được nhận việc không
    lá death về sự nghiệp nghĩa là gì
    rút trúng lá death, có nên sợ không
    bà em mất chủ nhật, em khóc hoài
    ba mất khi em mười tuổi, ba có thấy em không
    nói chuyện với dì đã mất được không
    việc mệt quá, cần việc mới
    tuần này mệt ghê
    ghét công việc ghê
    sếp dí deadline muốn xỉu
    đang ăn kiêng, đói quá
    muốn giảm 10 ký
    nhịn ăn có tốt cho em không
    khó ngủ, có mẹo gì không
    thiếu ngủ như xác sống
    hôm nay buồn, bài nói gì
    cô đơn ở thành phố này
    tan nát lòng, anh ấy có quay lại không
    có nên chia tay anh ấy
    anh ấy im lặng luôn, đau lòng ghê
    cô ấy ngoại tình, có nên tha thứ
    ngại muốn trốn
    thèm đi nghỉ quá
    cười xỉu
    điện thoại sập nguồn
    xe không nổ máy
    cây em chết hết
    cắt hành đứt tay
    nấu cháy cơm
    trật chân vì tennis
    đau lưng muốn chết
    chết rồi đi đâu
    sợ già
    sợ chết
    muốn trốn ra đảo một tháng
    muốn nghỉ việc đi vòng quanh thế giới
    thôi bỏ, anh ta không đổi đâu
    xong với mối quan hệ này rồi
    ngán hàng xóm
    không sống thiếu cà phê sáng được
    không muốn ở thành phố này nữa
    chuyển nhà, chào tạm biệt bạn cùng phòng
    cho bớt quần áo trước khi chuyển
    con buồn vì hamster chết
    con không muốn đi học
    bạn em khó khăn sau ly hôn
    em trai buồn vì điểm
    mẹ bệnh, có khỏi không
    ông 95 tuổi vẫn lái xe
    có bầu nên dễ khóc
    con khóc cả đêm
    hết tiền tới thứ sáu
    nợ nhiều, bao giờ hên
    không ai nhớ sinh nhật em
    ở công ty không ai hiểu em
    sao đời em rắc rối vậy
    mục đích đời em là gì
    bao giờ mọi thứ tốt hơn
    em có hạnh phúc trong tình yêu không
    thi rớt, thi lại không
    thấy mình thất bại ở công ty
    giá mà em trẻ lại
    giá mà quay lại được với người cũ
    cảm ơn, đó là câu hỏi cuối
    cuối năm lúc nào cũng căng
    tụi em tới hồi kết rồi hả
    tập cuối làm em khóc
    đời khó mà vẫn phải đi tiếp
    thà trễ còn hơn không tới
    không chờ được nữa, đói rồi
    đèn hành lang hỏng, tối quá
    muốn kết thúc cuộc họp này
    quá muộn để ăn tối
    mong xe buýt tới
    mong mai nắng
    hối hận vì mua điện thoại này
    hối hận vì hồi đó không tỏ tình
    đang ráng nhịn cười
    đang ráng không ăn bánh
    buồn ngủ quá trời
    muốn ngủ mà muốn ăn bún nữa
    con em đáng có phòng xinh
    nếu em ăn hết tủ lạnh thì sao
    bài tập em viết xong rồi
    đừng chờ em, em tới trễ
    nợ của tôi còn ít thôi
    cảm ơn, em hỏi vậy thôi
    đời nhiều lúc khó nhỉ, cố lên
    sao chuyện tình em rắc rối vậy
    chết rồi linh hồn đi đâu
    mặt em như xác sống vì thiếu ngủ
    lá death nói về chuyện tình em hả
    mệt sau ca đêm
    bà đã mất hay nói ăn nhiều vào
    ngày nào tốt để viếng mộ ba
    nóng lòng xem bạn live
    chán muốn ngủ trong lớp
    keto hay nhịn ăn, kim ngưu hợp gì
    ba ngày chỉ ăn súp
    quản lý của em đáng ghét
    tuần này việc chất đống
    em có bị cắt việc không
    không chịu nổi chỗ làm
    khóc trong nhà vệ sinh công ty vì sếp
    em với bạn trai tạm xa nhau, ghét ghê
    anh ấy đọc tin nhắn hai ngày không trả lời
    anh ấy có ai khác không
    hôn nhân nhạt quá, làm sao đây
    hai con còn nhỏ, tắm cũng không kịp
    ba mẹ thấy hình xăm của em rồi la
    muốn nhắm mắt năm phút
    em 14 tuổi, muốn nuôi chó, mẹ không cho
    83 tuổi, hôm nay chắt tôi ra đời
    mất ví với thẻ xe buýt
    em bị hen, ở gần biển tốt không
    thạch anh hồng để làm gì
    bạn biết lắng nghe ghê, bye nhé
    em để quên dù ở thư viện
    ai cũng tưởng em nhát, thật ra em buồn ngủ
    cuối tuần em có kế hoạch rồi
    không nghe tin em nghĩa là trên núi không có sóng
    nói thật với em đi
    đầu em chậm từ khi bị covid
    đầu gối bầm vì trượt ván
    em họ hỏi bao nhiêu quả trứng cho cái bánh
    mèo trên mái nhà không chịu xuống
    mẹ em cứ bảo ăn thêm
    con gái vẽ tôi thành công chúa
    ba đang chào tạm biệt chiếc xe cũ
    làm sao cho bạn em thôi hút thuốc
    đôi lúc muốn làm con nít lại
    thật lòng ngủ trưa nghe êm ái
    em chờ ngày mình có tiệm bánh
    sao lại ra lá đó
    chắc đêm nay là đêm đó, anh ấy cầu hôn
    đám cưới to cũng khỏi cần
    mấy cái bánh nhìn em
    chán thời tiết
    ba không chịu ăn rau
    hàng xóm mất, không thân mà thấy lạ
    nhà có người mất, làm sao nguôi
    nóng làm cà chua héo
    ước nguyện cuối của ông là cả nhà đi chơi, đi đâu đây
    em viết thư cho cô giáo
    em viết thiệp tết cho hàng xóm
    viết gì cho mẹ ngày của mẹ
    em không muốn dậy đi làm, lạnh quá
    mai em không muốn đi học sớm
    đời khó nhưng cố lên
    đời lúc lên lúc xuống mà
    sao đời em lắm chuyện vậy haha
    chết rồi có linh hồn không
    em sống thọ tới bao nhiêu tuổi
    thiếu ngủ mặt như ma
    muốn ngủ ghê
    muốn ngủ quá, mai tính
    xin lỗi làm phiền, shop còn hàng không
    xin lỗi, cho em hỏi đường
    sợi dây chuyền này hợp mệnh em không
    em tặng bạn thân cái vòng sinh nhật
    không tìm ra chìa khóa
    tiệc sinh nhật mà mưa thì chán ghê
    không ai cản được em mua váy này
    em mổ ruột thừa xong khỏe rồi
    mai đi Đà Lạt, chúc em vui đi
    năm nay em có gặp duyên không
    nhớ ông đã mất, hôm nay sinh nhật ông
    hồn ma hay về ban đêm không
    dì mất để lại cho em cây đàn
    lá death cạnh lá star nghĩa là gì
    lại lá death! cái gì kết thúc vậy
    mười kiếm là về người yêu cũ hả
    thèm cà phê ghê
    tò mò crush nghĩ gì
    xếp hàng phát điên
    cười chảy nước mắt
    sắp sập nguồn, hỏi nhanh nhé
    câu dễ thôi, có hay không
    mệt quá, tụi nhỏ dậy từ năm giờ
    mệt với mấy ông người yêu dở hơi
    chán mái tóc này
    mệt vì việc, có nên nghỉ một ngày
    ghét dậy sớm đi ca sáng
    bị sếp la, em khóc
    muốn nghỉ việc mà cần tiền
    hợp đồng có được gia hạn không
    bị đuổi việc, giờ sao đây
    sắp phỏng vấn, tay đổ mồ hôi
    rớt lý thuyết thiếu một điểm
    bỏ học làm đầu bếp được không
    ăn kiêng làm em cáu kỉnh
    nhịn ăn là đói suốt
    giảm được ba ký!
    tết xong thấy mập
    trăng tròn nên không ngủ được
    ngủ có bốn tiếng
    ác mộng thấy chìm dưới nước
    mơ thấy mẹ mất, có phải điềm không
    em sợ mất mẹ
    ba nằm viện, bao giờ về nhà
    bà bệnh nặng, em giúp được gì
    phải tiêm cho chó đi, tụi nhỏ khóc
    nói gì ở đám tang bác
    anh ấy chia tay qua điện thoại
    không thôi nghĩ về người cũ được
    anh ấy có quay lại không
    có nên tha thứ kẻ ngoại tình
    em muốn cưới mà anh ấy không
    chồng quên sinh nhật em
    mẹ chồng làm em nhức đầu
    muốn dọn ra khỏi nhà ba mẹ
    không muốn ở ghép nữa
    muốn sống ở Đà Lạt một ngày nào đó
    cuối tuần muốn biến mất, không điện thoại
    con dọn ra riêng, em thấy vắng
    không ai tới câu lạc bộ sách của em
    ở nhà không ai nghe em
    bạn bè đi xem nhạc không có em
    bạn thân sang canada, nhớ ghê
    tốt nghiệp xong hơi lạc lối
    không biết mình muốn gì trong đời
    tài năng của em là gì
    sao bảo em nên làm gì
    năm mươi tuổi bắt đầu lại có muộn không
    cạo râu bị đứt
    đứt ngón cái vì lon
    bỏng tay vì ấm nước
    té cầu thang, chỉ bầm thôi
    nhảy là đau gối
    nhức đầu vì nóng
    bác sĩ cho thuốc tuyến giáp mới
    da xấu quá, dùng kem gì
    ngại quá, gọi sếp là mẹ
    muốn độn thổ, thẻ bị từ chối lúc hẹn hò
    làm bánh mì thất bại hoài
    dốt máy tính lắm
    áy náy vì quát con
    đồ chơi cũ em cho trường mẫu giáo
    tạm biệt đường nhé
    ngày cuối ở công ty cũ
    cuối tháng eo hẹp
    cảm ơn, bye, mai gặp
    một ngày dài, mai lại đi làm
    thi xong rồi, nhẹ cả người
    lúc nào xin tăng lương thì tốt
    con chị em là trai hay gái
    bà mất, em giữ khăn của bà trong ngăn kéo
    người mất có về ngày thứ 49 không
    tết nào nhà em cũng ra mộ
    lá death rớt khỏi bộ bài, có đọc không
    thèm thử cái bánh đó ghê
    nóng quá, có mưa không
    việc này hút hết sức em haha
    hôm nay cần tám ly cà phê
    trưởng nhóm nghỉ, em làm hết
    ca đêm làm hỏng da
    ăn kiêng từ thứ hai, thứ ba phá rồi
    nhịn ăn có hợp cung em không
    ăn kiêng xong lại lên ký
    mệt hoài, thứ sáu em đi bác sĩ
    mở mắt không nổi
    con tôi quậy quá, bao giờ mới hết
    sinh xong rụng tóc, giúp em
    sinh tháng sáu mà quần jean chưa vừa
    bạn trai ngáy như gấu
    tối qua bị cho leo cây, quê ghê
    người cũ đính hôn, em ăn hết cái pizza
    anh ấy yêu em hay yêu tiền em
    ganh tị với vận may của bạn thân
    lười đi tiệc
    không muốn dậy lúc sáu giờ
    giá mà tới hè rồi
    giá mà ba gọi thường hơn
    mong máy bay đừng hoãn
    mong khỏi thi lại môn đó
    tin đối tác làm ăn được không
    mất bông tai, có tìm được không
    thua trận mà vui
    máy tính hỏng, luận văn trong đó
    tay bị mảnh kính cắt, khâu ba mũi
    con tôi trầy gối
    con em sợ tối
    bạn em yêu người có vợ
    bạn em muốn nhuộm tóc xanh
    chó hàng xóm sủa cả đêm
    chú em ở tù, sắp ra chưa
    cứ sắp bay là em hồi hộp
    nói chuyện với học trò thấy mình già
    thấy không ai coi trọng ý kiến em
    không có bạn đi leo núi
    không nghĩ ra nấu gì
    không có duyên với đàn ông
    đoạn cuối sách làm em khóc
    câu hỏi cuối, em có nuôi chó không
    bye, tàu tới rồi
    em đi làm đây
    tháng ba em nghỉ việc, quyết định đúng không
    em cho em trai xe đạp cũ
    viết thư cho mình sau này, viết gì
    cuộc sống nhiều khi buồn cười
    sống ở biển sướng ghê
    mẹ em ở một mình, có nên đón về ở chung
    lại quên dù
    tiền tiết kiệm nên bỏ vào crypto hay vàng
    có nên đầu tư tiền tiết kiệm không
    tiền tiết kiệm mua nhà hay mua cổ phiếu
  `,
};
